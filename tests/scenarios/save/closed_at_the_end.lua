-- Whoever closes the game when a level is won, or the story, has won it.
local hall = require "hall"
local function close_and_come_back()
  stop()
  require("main_menu").open{keep = true}
end

for moment, frames_later in pairs{["as it fades"] = 1, ["behind its figures"] = 500} do
  local player = hall.open()
  global.level_next, global.inventory_plasma = "rm_level_cave", true
  create("obj_changelevel", player.x, player.y)
  wait_until(function() return first "obj_controller".level_completed end, 60)
  frames(frames_later)
  close_and_come_back()
  local saved = json(read "save/nocthera_auto.nsave")[1]
  expect(saved.room == "rm_level_cave" and saved.inventory_plasma, moment .. " the next level is saved: " .. saved.room)
end

-- The cube of the arcade takes a moment to lead on.
require("main_menu").open()
global.gamemode_arcade = true
go "rm_level_final"
frames(30)
global.cheat_godmode = true
hall.stand_at(488, 520)  -- where the cube wakes
frames(60)
local cube = first "obj_illusionary_devilbox"
hall.stand_at(cube.x - 30, cube.y)
frames(20)
key.press "enter"
frames(5)
close_and_come_back()
expect(json(read "save/nocthera_auto.nsave")[1].room == "rm_level_intro", "the next lap is saved")

for _, film in ipairs{"rm_level_outro", "rm_credits"} do
  require("main_menu").open()
  go(film)
  frames(60)
  expect(service "ACHIEVEMENT_THEEND" == 0, "it has yet to end")
  close_and_come_back()
  expect(service "ACHIEVEMENT_THEEND" == 1, "the story was over in " .. film)
end

-- A players' map that counts its winners counts whoever closes the game in the flash at its end, too.
local tiled = require "tiled"
start{args = {"-map", "won.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {["maps/won.tmj"] = tiled.map{
  layers = {tiled.things{{"obj_Player", 160, 120}, {"obj_arcadeVoid", 160, 120},
    {"ent_observer", 0, 0, properties = {e_activated = true, e_observed_event = 12, e_target = "winner"}},
    {"ent_writer", 0, 0, properties = {e_name = "winner", e_write_file = "winners", e_write_input = "she"}}}}}}}
wait_until(function() return global.arcade_finish end, 600)
stop()
expect(exists "maps/won/winners.txt", "the map knows who has won")
