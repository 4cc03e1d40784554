-- Every level of the journey, left half-way: saved, loaded and saved again it is the same, to the letter and to the eye.
local games = require "saved_games"
local levels = require "levels"
local way = require "way"
require("main_menu").open()
global.cheat_notarget, global.cheat_godmode, global.cheat_auto_pickup = true, true, true

-- What runs on, and what a load is remembered by. Sounds are silent after it. It wakes the fans that were to stand still by
-- the time somebody comes back to them.
local moves = {"time", "image", "camera", "cursor_", "controller_", "scriptedSequence_", "direction", "_alpha", "_fadeIn", "_angle",
               "shadow_frame", ".lt", "e_term_chain", "observer_storage", "achiev_stat_loadOnce", "fan_enabled"}
local function runs_on(path)
  for _, word in ipairs(moves) do if path:find(word, 1, true) then return true end end
end
local function walks_on(before, after, path)
  return path:find "%.[xy]$" and before and after and math.abs(before - after) < 8
end
local differences
local function compare(before, after, path)
  if type(before) == "table" and type(after) == "table" then
    for name, value in pairs(before) do compare(value, after[name], path .. "." .. name) end
    for name in pairs(after) do if before[name] == nil then compare(nil, after[name], path .. "." .. name) end end
  elseif type(before or after) == "table" then  -- it has changed since, or no longer
    for name in pairs(before or after) do compare(before and before[name], after and after[name], path .. "." .. name) end
  elseif before ~= after and not runs_on(path) and not walks_on(before, after, path) then
    differences[#differences + 1] = ("%s was %s and is %s"):format(path, before, after)
  end
end

local function picture()
  global.config_camera = 1  -- it looks straight at her
  frames(300)
  local colours = {}
  for y = 44, 200, 6 do
    for x = 4, 316, 6 do colours[#colours + 1] = {pixel(x, y)} end
  end
  return colours
end
local function share_of_change(before, after)
  local changed = 0
  for i, colour in ipairs(before) do
    local difference = 0
    for part = 1, 3 do difference = math.max(difference, math.abs(colour[part] - after[i][part])) end
    if difference > 32 then changed = changed + 1 end
  end
  return changed / #before
end

-- By the first two keys, and whatever their taking sets off.
local function go_half_way()
  for _, key in ipairs{"steel", "brass"} do
    local place, player = way.place_of("obj_key_" .. key), first "obj_Player"
    if place and player then
      player.x, player.y, player.xx, player.yy = place.x, place.y, place.x, place.y
      frames(30)
      levels.sit_through_the_scene()
    end
  end
end

for _, name in ipairs(levels.order) do
  go("rm_level_" .. name)
  frames(10)
  go_half_way()
  local seen = picture()
  local before = json(games.save(1))
  games.load(1)
  global.game_freeze = true
  local after = json(games.save(2))
  differences = {}
  compare(before, after, "")
  expect(#differences == 0, name .. ": " .. table.concat(differences, ", "))
  local changed = share_of_change(seen, picture())
  expect(changed < 0.02, ("%s: %.0f %% of the picture have changed"):format(name, changed * 100))
end
