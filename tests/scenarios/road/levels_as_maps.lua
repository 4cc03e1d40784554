-- Every level of the story becomes a map that plays at once: saved in the story, it is won as a map from its start to its
-- results, and there is nothing to complain of.
local levels = require "levels"
local walker = require "walker"
local way = require "way"
local real_room, real_global = room, global

-- Whoever knows the way through a level of the story believes to be in it.
local function pretend(level)
  way.forget()
  function room()
    local where = real_room()
    return where == "rm_custommap" and "rm_level_" .. level or where == "rm_menu_totalstats" and "rm_level_outro" or where
  end
  local function read_global(_, name) return name ~= "gamemode_arcade" and real_global[name] end
  global = setmetatable({}, {__index = read_global, __newindex = function(_, name, value) real_global[name] = value end})
end
local function be_honest() room, global = real_room, real_global end

local function wait_for_hands() wait_until(function() return not real_global.sequence_enabled end, 600) end
local function spend_the_first_evening()
  wait_for_hands()
  frames(60)
  key.press "f"
  walker.fetch "obj_key_steel"
  walker.to{x = 440, y = 1690}
  walker.fetch "obj_key_brass"
  walker.fetch "obj_key_copper"
  walker.to{x = 488, y = 640}
  levels.lay_the_table()
  walker.to{x = 494, y = 400}
  levels.open_the_present()
  levels.talk_until(function() return not real_global.sequence_enabled end)
  walker.to{x = 360, y = 1410}
  walker.fetch "obj_key"
  walker.to "obj_changelevel"
end
local function walk_into_the_light() key.hold "d" end
local own_ways = {intro = spend_the_first_evening, final = levels.spend_the_last_evening, outro = walk_into_the_light}

local function save_as_map(level)
  start{args = {"-nologo"}, seed = 5}
  wait_until(function() return room() == "rm_menu_main" end, 900)
  go("rm_level_" .. level)
  frames(5)
  global.inventory_melee, global.mod_melee_knife, global.powerup_knife = true, true, 3  -- what she has found so far
  answer_questions(true)
  console "level save"
  local function photographed() return first("obj_gamecontroller").wrap_progress end
  wait_until(photographed, 100)
  wait_until(function() return not photographed() end, 100)
  frames(5)
  return read("saved_levels/saved_rm_level_" .. level .. ".tmj")
end

for _, level in ipairs{"intro", "mansion", "industrial", "balet", "cave", "crystal", "graveyard", "factory", "cathedral",
                       "pandemonium", "organ", "final", "outro"} do
  local map = save_as_map(level)
  start{args = {"-nologo", "-map", "level.tmj"}, seed = 5, achievements = {"ACHIEVEMENT_THEEND"}, files = {["maps/level.tmj"] = map}}
  wait_until(function() return room() == "rm_custommap" end, 900)
  global.difficulty = 0
  frames(30)
  pretend(level)
  if own_ways[level] then own_ways[level]() else levels.play(level, 6) end
  be_honest()
  wait_until(function() return room() == "rm_menu_totalstats" end, 600)
  key.release "d"
  expect(not global.achiev_stat_Cheated, level .. " calls nobody a cheat")
  expect(#boxes() == 0, level .. " complains of nothing: " .. table.concat(boxes(), "\n"))
end
