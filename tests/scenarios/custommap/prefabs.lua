-- Prefabs: groups of things that come into a running level, as often as it wants them.
local tiled = require "tiled"
require("main_menu").open()
go "rm_hall"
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

-- A door and its lever, twice: each lever opens its own.
local gate = {"ent_door", 0, 0, properties = {e_name = "door{unique_id}", e_toggle = true}}
local lever = {"ent_activator", 60, 0, properties = {e_name = "lever{unique_id}", e_target = "door{unique_id}"}}
write("prefab/!prefab_gate.tmj", tiled.map{layers = {tiled.things{gate, lever}}})
local gates = create("ent_prefaber", player.x, player.y - 200, {e_pref_file = "!prefab_gate", e_pref_make_unique = true})
activate(gates)
gates.e_pref_intances_load_offset_x = 100
activate(gates)
activate(named "lever000000004")
frames(60)
expect(named("door000000004").e_door_open and not named("door000000003").e_door_open, "only the second door is open")

-- What can't be read is told, and what follows a run follows it anyway.
local counter = create("ent_counter", 0, 0, {e_name = "count", e_counter = 99})
local function told(text, fields)
  frames(10)  -- boxes come one at a time
  local shown = #boxes()
  local broken = create("ent_prefaber", 0, 0, {e_target = "count", e_pref_target_activation = 3, e_destroy_self = true,
    e_name = "broken"})
  for name, value in pairs(fields) do broken[name] = value end
  activate(broken)
  local box = boxes()[shown + 1] or ""
  expect(text == box or text ~= "" and box:find(text, 1, true), text .. " | " .. box)
  expect(not named "broken", "it still removes itself")
end
write("prefab/camp.tmj", "{}")
write("prefab/!prefab_torn.tmj", '{"width": 1')
write("prefab/!prefab_flat.tmj", '{"width": 1, "layers": [{"name": "a", "type": "objectgroup", "objects": [{"type": "obj_key"}]}]}')
global.config_ignoreerrs = false
told("", {e_pref_file = ""})
told("File not exists!\nasset_folder is - ", {e_pref_file = "!prefab_missing"})
told("should have \"!prefab\" in the begining", {e_pref_file = "camp"})
told("what the problem is.\nline 1, column 11: the text ends too soon", {e_pref_file = "!prefab_torn"})
told("Can't load 'prefab/!prefab_flat.tmj'", {e_pref_file = "!prefab_flat", e_pref_cache_file = false})
told("contains an empty string!", {e_pref_mode = 2})
told("object with name \"obj_dragon\" does not exists", {e_pref_mode = 3, e_pref_saved_types = "!Item;obj_dragon"})
expect(counter.e_term_counter == 7, "and sets off its target")

-- One that holds nonsense can be put away with its neighbours, and none is written over what is no prefab.
create("ent_prefaber", -999, 0, {e_pref_internal_storage = [[{"layers": [{"objects": [{"properties": [1]}]}]}]]})
local keeper = create("ent_prefaber", -999, 0, {e_pref_mode = 3})
activate(keeper)
expect(keeper.e_pref_internal_storage:find "ent_prefaber", "a container within another")
for _, file in ipairs{[[!prefab/..\camp]], "./!prefab_camp"} do
  told("should have \"!prefab\" in the begining", {e_pref_mode = 1, e_pref_file = file})
end
expect(read "prefab/camp.tmj" == "{}", "a player's map stays as it is")

-- Nobody puts the game itself away, neither by its name nor with all else.
for _, types in ipairs{"obj_gamecontroller", "instance"} do
  activate(create("ent_prefaber", -999, -999, {image_xscale = 99, image_yscale = 99, e_pref_mode = 3,
    e_pref_saved_types = types, e_pref_destroy_saved = true}))
  expect(first "obj_gamecontroller" and first "obj_Player", types)
end

-- Two that set each other off come to an end.
for _, names in ipairs{{"ping", "pong"}, {"pong", "ping"}} do
  create("ent_prefaber", 0, 0, {e_name = names[1], e_target = names[2], e_pref_target_activation = 1})
end
frames(10)
local shown = #boxes()
activate(named "ping")
expect(#boxes() == shown + 1 and boxes()[shown + 1]:find "^Call in frame overflow detected :", "with a message")

-- Neither do texts grow without end.
local area = {e_name = "each other", image_xscale = 9, image_yscale = 9, e_pref_mode = 3}
local one, other = create("ent_prefaber", -900, -900, area), create("ent_prefaber", -900, -900, area)
activate(one)
expect(one.e_pref_internal_storage:find "each other", "a prefaber saves another")
one.e_pref_internal_storage = ("x"):rep(10000001)
activate(other)
expect(other.e_pref_internal_storage == "", "but not endlessly what that has saved")
