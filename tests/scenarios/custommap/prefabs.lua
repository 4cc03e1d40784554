-- Prefabs: groups of things that come into a running level, as often as it wants them.
local tiled = require "tiled"
start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 600)
go "rm_entitytest"
frames(10)
local player = first "obj_Player"

-- A stage of a level exists only once it begins.
local stage = tiled.map{layers = {tiled.things{
  {"ent_activator", 8.75, 16, properties = {e_name = "lamp{unique_id}", e_delay = 2.5}},
  {"obj_item_medkit", 32, 0, point = true},
  {"ent_trigger", 64, 64, width = 48, height = 32, properties = {e_target = "lamp{unique_id}"}}}}}
local container = create("ent_prefaber", player.x + 100.5, player.y, {e_name = "stage", e_pref_mode = 2,
  e_pref_internal_storage = stage, e_pref_make_unique = true, e_pref_arguments = [[red;"7";7;a\;b;TRUE]],
  e_delayed_destroy_self = 1})
frames(3)
local before = count "obj_item_medkit"
activate(container)
local lamp = named "lamp000000001"
expect(lamp and lamp.e_delay == 2.5, "the things of the stage are there at once, with names of their own")
near(lamp.x, math.floor(player.x + 109.25), 0, "where the container stands, rounded once")
expect(count "obj_item_medkit" == before + 1, "whatever they are")
local zone = all("ent_trigger")[1]
expect(zone.e_target == "lamp000000001" and zone.sprite_width == 48, "zones are as large as they were drawn")
local arguments = global.prefabers_last_arguments
expect(table.concat({arguments[1], arguments[2], arguments[3] + 1, arguments[4], tostring(arguments[5])}, " ") ==
  "red 7 8 a;b true", "they can read what this copy is to be")

activate(container)
expect(named "lamp000000002" and named "lamp000000001", "a second copy doesn't answer to the first one's names")
expect(not named "stage", "a container for two runs has gone")
