-- A save of the time before rooms were found as they were left: what it doesn't tell stays as the map has it.
local tiled = require "tiled"
require("main_menu").open{achievements = {"ACHIEVEMENT_THEEND"}, files = {
  ["save/nocthera_progress1.nsave"] = require "save_of_1_4_16",
  ["maps/saved.tmj"] = tiled.map{width = 60, height = 40, layers = {tiled.things{
    {"obj_Player", 200, 200}, {"obj_key_brass", 240, 200, properties = {e_name = "key"}},
    {"obj_interact_medtumba", 300, 100}, {"obj_legacy_wall", 400, 100, width = 32, height = 64},
    {"obj_character", 260, 260, properties = {config_file = "characters/coward.json"}},
    {"ent_counter", 100, 100, properties = {e_name = "counter", e_counter = 5}}}}}}}
for _, name in ipairs{"enter", "down", "enter", "enter"} do
  key.press(name)
  frames(3)
end
wait_until(function() return room() == "rm_custommap" end, 60)
frames(10)
expect(#boxes() == 0, "nothing is wrong with it: " .. table.concat(boxes(), "\n"))
expect(named("counter").e_term_counter == 1 and named "key", "the map went on where it was saved")
expect(count "obj_interact_medtumba" == 1 and count "obj_legacy_wall" == 1 and count "obj_character" == 1,
  "the cabinet, the wall and the stranger stand")
local past = global.game_events_log
expect(past[#past] == "fully_loaded_without_critical_errors", "all of it was read: " .. past[#past])
