-- What a map sets for itself doesn't follow the player out of it.
local tiled = require "tiled"
local press = require "press"
local preferences = "config/nocthera_preferences.nconf"
local function kept(name) return tonumber(read(preferences):match(name .. '="?([%d.]+)')) end

start{args = {"-map", "maps/hard.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {
  [preferences] = "[Misc]\nFirst Game Run=0\n[Game Settings]\nHUD=3\nControl=0\nFlashlight=1\n",
  ["maps/hard.tmj"] = tiled.map{
    properties = {no_auto_heal_health = true, ignore_gamepad = true, health_damage_multiplier = 5.0, my_rule = 7,
                  call_in_frame_depth = 3, config_hud = 0, config_controls = 1, customplayer_horn = 2},
    layers = {tiled.things{{"obj_Player", 160, 120},
      {"ent_console", 20, 20, properties = {e_activated = true, e_command = "flashlight"}}}}}}}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(10)
expect(global.no_auto_heal_health and global.my_rule == 7 and global.config_hud == 0, "the map has its rules")
expect(not global.config_flashlight and kept "Flashlight" == 1, "also those that it tells the console")

-- Whoever only looks at the options keeps their own. What the player changes there is theirs.
press("escape", "down", "down", "enter", "enter", "escape")
expect(global.config_hud == 0 and kept "HUD" == 3 and kept "Control" == 0, "the file keeps the player's own")
press("enter", "down", "right", "escape", "escape")
expect(kept "HUD" == 3 and kept "Control" == 2, "and learns of what they change: " .. kept "Control")
write(preferences, "")
console "config save"
expect(kept "HUD" == 3 and kept "Control" == 2, "a file that was lost comes back as it was")

-- The pad begins the next game.
press("down", "enter")
wait_until(function() return room() == "rm_menu_main" end, 60)
frames(3)
expect(global.config_hud == 3 and global.config_flashlight and global.customplayer_horn == 1, "the player's own")
pad.connect(0, "USB Joystick")
frames()
for _ = 1, 4 do
  pad.press(0, "face3")
  frames(3)
end
wait_until(function() return room() == "rm_level_intro" end, 60)
for name, value in pairs{no_auto_heal_health = false, ignore_gamepad = false, health_damage_multiplier = 1,
                         call_in_frame_depth = 100} do
  expect(global[name] == value, name .. " is as ever: " .. tostring(global[name]))
end
expect(global.my_rule == nil and global.difficulty == 1, "a campaign like any other")

-- The same for who goes back to a saved game right from a map.
frames(10)
console "save"
wait_until(function() return exists "save/nocthera_progress10.nsave" and not global.game_save_block end, 200)
console "custommap"
wait_until(function() return room() == "rm_custommap" end, 60)
frames(10)
expect(global.call_in_frame_depth == 3 and global.customplayer_horn == 2, "the map has its rules again")
console "load"
wait_until(function() return room() == "rm_level_intro" end, 60)
frames(3)
expect(global.call_in_frame_depth == 100 and global.customplayer_horn == 1, "the campaign has its own")

-- A map learns how it was left, and may keep that. It leads nobody elsewhere who leaves.
for event, way in pairs{[11] = "given up", [12] = "won"} do
  start{args = {"-map", "maps/fame.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {["maps/fame/next.tmj"] = tiled.map{},
    ["maps/fame.tmj"] = tiled.map{layers = {tiled.things{{"obj_Player", 160, 120},
      {"ent_observer", 0, 0, properties = {e_activated = true, e_observed_event = event, e_target = "end"}},
      {"ent_writer", 0, 0, properties = {e_name = "end", e_write_file = "fame", e_write_input = way}},
      {"ent_save", 0, 0, properties = {e_name = "end"}},
      {"ent_changelevel", 0, 0, properties = {e_name = "end", e_level_next = "next"}}}}}}}
  wait_until(function() return room() == "rm_custommap" end, 600)
  frames(10)
  if way == "won" then create("obj_arcadeVoid", 160, 120) else press("escape", "down", "down", "down", "enter") end
  wait_until(function() return room() ~= "rm_custommap" end, 300)
  expect(read "maps/fame/fame.txt" == way .. "\n", "the map knows that it was " .. way)
  expect(not global.game_save_block, "and it is too late to save it")
end

-- It keeps what was reached, with its own files, also when its player goes back to the first map of the chain or to
-- another game, and where its player is so far away that all this sleeps.
local function keeps_coins(next_map)
  return tiled.map{width = 200, properties = {unload_entities = true}, layers = {tiled.things{{"obj_Player", 3000, 120},
    {"ent_observer", 0, 0, properties = {e_activated = true, e_observed_event = 11, e_target = "end"}},
    {"ent_writer", 0, 0, properties = {e_name = "end", e_write_file = "coins"}},
    {"ent_grabber", 0, 0, properties = {e_name = "end", e_input_target = "!Global", e_input_parm = "storage00",
                                        e_output_target = "end", e_output_parm = "e_write_input"}},
    {"ent_changelevel", 3000, 0, properties = {e_name = "exit", e_level_next = next_map}}}}}
end
start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 600)
go "rm_level_intro"
frames(10)
require("saved_games").save(1)
start{args = {"-map", "maps/tour.tmj"}, keep = true, achievements = {"ACHIEVEMENT_THEEND"},
  files = {["maps/tour.tmj"] = keeps_coins "second", ["maps/tour/second.tmj"] = keeps_coins ""}}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(10)
activate(named "exit")
frames(10)
global.storage00 = 25
press("escape", "up", "enter")
frames(10)
expect(read "maps/tour/second/coins.txt" == "25\n" and not exists "maps/tour/coins.txt", "the second map keeps its own")
global.storage00 = 7
require("saved_games").load(1)
expect(room() == "rm_level_intro" and read "maps/tour/coins.txt" == "7\n", "and so does the first")
