-- From the works to hell: each level lets those out who find its keys, pull its levers and sit through its scenes.
-- Nobody hunts here, so that only the ways count.
local walker = require "walker"

local function stand(x, y)
  local player = first("obj_Player")
  player.x, player.y, player.xx, player.yy = x, y, x, y
  frames(10)
end
local function wait_for_the_lift()
  walker.to{x = 1040, y = 172}
  wait_until(function()
    global.player_toxins = 100  -- the pipes burst meanwhile
    for _, door in ipairs(all("ent_door")) do
      if door.e_name == "Lift" and door.e_door_open then return true end
    end
  end, 3000)
end

-- Keys by their metal, levers by their name, and what can't be walked.
local journey = {
  {"industrial", "cave", "steel", "brass", "copper", "Call", wait_for_the_lift},
  {"balet", "cave"},
  {"cave", "crystal", "steel", "brass", "copper"},
  {"crystal", "graveyard", "steel", function() stand(1200, 200) end, "brass", "copper"},  -- the teleport crosses the gap
  {"graveyard", "factory", "steel", "brass", function() stand(1680, 1326) end, "copper"},  -- the open grave
  {"factory", "cathedral", "steel", "brass", "BeltLever", "copper", "Lever"},
  {"cathedral", "pandemonium", "steel", "brass", "Rope"},
  {"pandemonium", "organ", "steel", "brass", "copper"},
}

local function sit_through_the_scene()
  for _ = 1, 60 do
    if not global.sequence_enabled then return end
    key.press("enter")
    frames(20)
  end
  expect(false, "the scene in " .. room() .. " gives the keys back")
end

start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 900)
global.cheat_notarget, global.cheat_god = true, true
for _, level in ipairs(journey) do
  local name = "rm_level_" .. level[1]
  go(name)
  frames(60)
  sit_through_the_scene()
  for i = 3, #level do
    local step = level[i]
    if type(step) == "function" then
      step()
    elseif step:find("^%l") then
      walker.fetch("obj_key_" .. step)
    else
      walker.to(step)
      walker.use()
    end
  end
  if level[1] == "pandemonium" then  -- friends wait at the table
    walker.to{x = 888, y = 640}
    frames(60)
    sit_through_the_scene()
  end
  walker.to("obj_changelevel")
  wait_until(function() return first("obj_level_end") or room() ~= name end, 300)
  expect(global.level_next == "rm_level_" .. level[2], name .. " leads on")
end
expect(#boxes() == 0, "nothing is wrong with any: " .. table.concat(boxes(), "\n"))
