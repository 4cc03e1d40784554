-- A player's map that is saved from the game brings its files along, holds nothing twice, and its cube ends the run.
local tiled = require "tiled"
local hall = require "hall"

local function play(name, files)
  start{args = {"-nologo", "-map", name .. ".tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = files}
  wait_until(function() return room() == "rm_custommap" end, 900)
  frames(30)
end

local own_files = {["gate.png"] = tiled.png(16, 16, function() return 0, 200, 0 end), ["words_en.txt"] = "Who is there?",
  ["knock.nscript"] = "level sv_cheats\nglobal storage00 7", ["map/1.png"] = tiled.png(8, 8, function() return 200, 0, 0 end)}
local files = {["maps/house.tmj"] = tiled.map{width = 60, height = 40, layers = {tiled.things{{"obj_Player", 400, 300},
  {"ent_decor", 440, 300, properties = {e_name = "gate", e_sprite = "gate", e_activated = true}},
  {"ent_display", 440, 200, properties = {e_name = "sign", e_text_file = "words", e_text_line = 0, e_activated = true}},
  {"obj_rave", 300, 220}, {"obj_abel_dance", 300, 380}, {"obj_endingSpawnL", 480, 220}, {"obj_dev_lamps", 480, 380},
  {"obj_illusionary_devilbox", 520, 300, properties = {next_level = "rm_level_intro"}}}}}}
for name, text in pairs(own_files) do files["maps/house/" .. name] = text end
play("house", files)
local lamps = count "obj_dev_lamps"
expect(lamps == 4, "three things have a lamp of their own: " .. lamps)

answer_questions(true)
console "level save"
wait_until(function() return first("obj_gamecontroller").wrap_progress end, 60)
wait_until(function() return not first("obj_gamecontroller").wrap_progress end, 300)
frames(5)
local saved, moved = "saved_levels/saved_custommap_house", {}
moved["maps/new house.tmj"] = read(saved .. ".tmj")
for name, text in pairs(own_files) do
  expect(read(saved .. "/" .. name) == text, name .. " lies beside the saved map")
  moved["maps/new house/" .. name] = text
end

play("new house", moved)
expect(count "obj_dev_lamps" == lamps, "no lamp is there twice: " .. count "obj_dev_lamps")
expect(named("gate").e_sprite == "gate" and named("sign").e_temp_text == "Who is there?", "pictures and words are found")

local cube = first "obj_illusionary_devilbox"
hall.stand_at(cube.x - 30, cube.y)
frames(5)
key.press "enter"
wait_until(function() return room() == "rm_menu_totalstats" end, 600)
near(global.arcade_score, 1000, 20, "the run is over, and the level counted once")
