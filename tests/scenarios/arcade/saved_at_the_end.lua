-- Whoever ends a run isn't saved in a map that can't be ended again.
local tiled = require "tiled"
local press = require "press"

start{args = {"-nologo", "-map", "run.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {
  ["maps/run.tmj"] = tiled.map{width = 60, height = 40, properties = {level_lightmap = "#ffffffff"},
    layers = {tiled.things{{"obj_Player", 200, 300},
      {"ent_save", 10, 10, properties = {e_name = "start"}},
      {"ent_trigger", 300, 268, width = 64, height = 64, properties = {e_target = "start"}},
      {"ent_trigger", 468, 268, width = 64, height = 64, properties = {e_target = "end"}},
      {"ent_save", 10, 10, properties = {e_name = "end"}},
      {"ent_changelevel", 20, 10, properties = {e_name = "end", e_level_next = "rm_menu_main"}}}}}}}
wait_until(function() return room() == "rm_custommap" end, 900)
frames(60)
local function walk_to_the_end()
  key.hold "d"
  wait_until(function() return room() ~= "rm_custommap" end, 900)
  key.release "d"
  expect(room() == "rm_menu_totalstats", "the run ends")
end
walk_to_the_end()
wait_until(function() key.press "enter" frames(10) return room() == "rm_menu_main" end, 200)
frames(30)
press("enter", "down", "enter", "enter")
wait_until(function() return room() == "rm_custommap" end, 100)
frames(10)
walk_to_the_end()
