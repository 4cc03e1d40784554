-- A custom map in the variants of the arcade: exchanged by chance, invaded by lanterns, without autosaves.
local tiled = require "tiled"

local map = tiled.map{
  width = 60, height = 40, properties = {level_lightmap = "#ff808080"},
  layers = {tiled.things{
    {"obj_Player", 480, 320},
    {"obj_item_map", 100, 100, properties = {e_target = "secret", e_name = "treasure", e_tag = "gold"}},
    {"obj_item_map", 140, 100, properties = {randomrun_immunity = true}},
    {"obj_monster_lost", 100, 200, properties = {drop = "obj_key_brass", e_target = "gate"}},
    {"obj_monster_lost", 200, 200, properties = {randomrun_immunity = true, lantern_immunity = true}},
    {"obj_monster_howling", 300, 200},
    {"obj_trigger_autosave", 600, 500},
    {"ent_counter", 0, 0, properties = {e_name = "secret"}},
    {"ent_counter", 0, 0, properties = {e_name = "gate"}},
  }},
}
local function enter(settings, seed)
  start{args = {"-nologo"}, files = {["maps/run.tmj"] = map}, seed = seed}
  wait_until(function() return room() == "rm_menu_main" end, 900)
  global.gamemode_arcade, global.gamemode_custommap = true, true
  for name, value in pairs(settings) do global[name] = value end
  global.custommap_name = "maps/run.tmj"
  console "map restart"
end
