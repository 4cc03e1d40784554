-- The paper map lies in the first two levels, and marks the player wherever they can stand.
local walker, way = require "walker", require "way"

require("main_menu").open{display = {960, 720}}
global.config_controls = 2  -- WASD

local function stand_at(x, y)
  local player = first("obj_Player")
  player.x, player.y, player.xx, player.yy = x, y, x, y
  frames(1)
end

local function is_marked()
  for _, zone in ipairs(all("obj_map_pointer_zone")) do
    if zone.collied then return true end
  end
end

local sights = {
  rm_level_intro = {wood = {176, 3010}, garden = {448, 1600}, hallway = {456, 1300}, upstairs = {456, 1030}},
  rm_level_mansion = {vestibule = {672, 1440}, hall = {672, 1100}, gallery = {672, 700}},
}
for name, places in pairs(sights) do
  go(name)
  frames(250)  -- a title may stand over its beginning
  local map = way.place_of "obj_item_map"
  stand_at(map.x, map.y)
  frames(60)
  walker.take()
  expect(global.inventory_map, "a map lies in " .. name)
  key.press("tab")
  frames(2)
  expect(playing("snd_item_map_open"), "it opens")
  for place, at in pairs(places) do
    stand_at(table.unpack(at))
    frames(1)
    expect(is_marked(), "it shows the player in the " .. place)
    screenshot(name .. "_" .. place .. ".png")
  end
  local unmarked = {}
  for _, layer in ipairs(json(read("rooms/" .. name .. ".tmj")).layers) do
    for _, floor in ipairs(layer.objects or {}) do
      if floor.type == "obj_checkbox" and floor.width * floor.height >= 4096 then
        stand_at(floor.x + floor.width / 2, floor.y + floor.height / 2)
        if not is_marked() then unmarked[#unmarked + 1] = floor.x .. ", " .. floor.y end
      end
    end
  end
  expect(room() == name and #unmarked == 0, "nothing shows the player at " .. table.concat(unmarked, "; "))
end
