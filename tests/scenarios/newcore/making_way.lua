-- A companion holds nobody up: it lets its friend pass, and where there is no room for two it goes ahead until there is.
start{files = {["config/nocthera_preferences.nconf"] = "[Misc]\nNew Core Test=\"1\"\n"}}
wait_until(function() return room() == "rm_newcore_test" end, 600)
frames(30)
local friend, companion
for _, one in ipairs(all "obj_character") do
  one.wandering_distance = 0
  if one.name == "seeker" then friend = one elseif one.name == "companion" then companion = one else destroy(one) end
end

-- Along the hall between two blocks, 64 pixels long and as wide as told.
for _, width in ipairs{64, 40, 28, 20} do
  local wall = (64 - width) / 2
  local blocks = {}
  for _, y in ipairs{512, 576 - wall} do
    if wall > 0 then blocks[#blocks + 1] = create("obj_wall", 224, y, {image_xscale = 4, image_yscale = wall / 16}) end
  end
  friend.x, friend.y, companion.x, companion.y, companion.direction = 205, 544, 256, 544, 180
  frames(90)
  key.hold "d"
  wait_until(function() return friend.x > 300 end, 150)
  key.release "d"
  expect(companion.x < friend.x, "past the companion where " .. width .. " pixels are free")
  for _, block in ipairs(blocks) do destroy(block) end
end
