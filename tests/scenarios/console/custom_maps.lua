-- The console begins maps anew: the one in which the player is, or the last one that was played.
local tiled = require "tiled"
local function map() return tiled.map{layers = {tiled.things{{"obj_Player", 160, 120}}}} end
local function typed(line)
  console(line)
  frames(5)
  return global.last_console_command_result
end

start{args = {"-map", "maps/chain/first.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
      files = {["maps/chain/first.tmj"] = map(), ["maps/chain/second.tmj"] = map(),
        ["maps/chain/first/day.nscript"] = "level enable complex commands\n  \n// The sun sets.\nrun script night",
        ["maps/chain/first/night.nscript"] = "spawn ent_node 1 1",
        ["maps/chain/first/again.nscript"] = "#stopifglobal wave\nglobal set wave 2\nrestart"}}
wait_until(function() return room() == "rm_custommap" end, 600)
activate(create("ent_console", 0, 0, {e_script = "day"}))
expect(count "ent_node" == 1, "a script of a map runs the one beside it")
expect(not log():find "no console command", "and may hold notes and blank lines")
activate(create("ent_console", 0, 0, {e_script = "again"}))
frames(5)
expect(global.wave == 2 and count "ent_node" == 0, "or begin the map anew, which knows what it has set")
global.inventory_shaft = 3
expect(typed "restart" and global.inventory_shaft == 0 and not global.achiev_stat_Cheated, "a single map begins a new game")

global.custommap_name, global.entry_custommap_name = "maps/chain/second.tmj", "maps/chain/first.tmj"
global.inventory_shaft = 3
expect(typed "restart" and global.custommap_name == "maps/chain/second.tmj", "the second map of the chain")
expect(global.inventory_shaft == 3 and global.achiev_stat_Cheated, "what was found before it stays")
expect(typed "custommap" and global.custommap_name == "maps/chain/first.tmj", "the whole chain")
expect(global.inventory_shaft == 0 and global.gamemode_custommap, "as a new game")
global.difficulty = 4
expect(typed "custommap" and global.difficulty == 4, "as hard as its player has chosen")

write("maps/chain/first.tmj", "{")
expect(not typed "restart" and room() == "rm_menu_main", "a spoiled map leads to the menu")
