-- Saves of earlier times: of before rooms were found as they were left, and of before their plans were asked what they had
-- given. What they don't tell stays as the map has it.
local tiled = require "tiled"
local map = tiled.map{width = 60, height = 40, layers = {tiled.things{
  {"obj_Player", 200, 200}, {"obj_key_brass", 240, 200, properties = {e_name = "key"}},
  {"obj_monster_wandering", 500, 500, properties = {e_name = "guard"}},
  {"obj_interact_medtumba", 300, 100}, {"obj_legacy_wall", 400, 100, width = 32, height = 64},
  {"obj_legacy_wall", 500, 100, width = 32, height = 64},
  {"obj_character", 260, 260, properties = {config_file = "characters/coward.json"}},
  {"ent_counter", 100, 100, properties = {e_name = "counter", e_counter = 5}}}}}

for name, walls in pairs{save_of_1_4_16 = 2, save_before_plans = 1} do
  require("main_menu").open{achievements = {"ACHIEVEMENT_THEEND"}, files = {
    ["save/nocthera_progress1.nsave"] = require(name), ["maps/saved.tmj"] = map}}
  for _, key_name in ipairs{"enter", "down", "enter", "enter"} do
    key.press(key_name)
    frames(3)
  end
  wait_until(function() return room() == "rm_custommap" end, 60)
  create("ent_forceload_area", 0, 0, {image_xscale = 960, image_yscale = 640, e_activated = true})
  frames(10)
  expect(#boxes() == 0, "nothing is wrong with it: " .. table.concat(boxes(), "\n"))
  expect(named("counter").e_term_counter == 1 and named "key", "the map went on where it was saved")
  expect(count "obj_interact_medtumba" == 1 and count "obj_legacy_wall" == walls, "the cabinet and the walls stand")
  expect(count "obj_cycler_boxB" == 2 - walls, "the box of the later one has come")
  if walls == 1 then
    expect(first "obj_interact_medtumba".empty and named "guard", "its cabinet is empty, its guard is there")
  else
    expect(count "obj_character" == 1, "the stranger, of whom the older one doesn't know, stands")
  end
  local past = global.game_events_log
  expect(past[#past] == "fully_loaded_without_critical_errors", "all of it was read: " .. past[#past])
end
