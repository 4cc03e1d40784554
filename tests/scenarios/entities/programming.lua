-- Map entities write and read the variables of one another, of the player, of monsters and of the whole game.
local player = require("hall").open()

-- Writes at once, by a programmer made for it.
local function write(target, parameter, value, fields)
  fields = fields or {}
  fields.e_prog_target, fields.e_prog_parm = target, parameter
  fields[type(value) == "string" and "e_prog_string" or "e_prog_value"] = value
  local programmer = create("ent_programmer", player.x, player.y, fields)
  activate(programmer)
  destroy(programmer)
end

write("!Player", "x", 100)
expect(player.x == 100, "the player stands at x 100")

-- A rune that a map lends and takes back protects nobody any more.
write("!Global", "rune_protection", 1)
frames(2)
expect(global.cheat_godmode, "protected")
write("!Global", "rune_protection", 0)
frames(2)
expect(not global.cheat_godmode, "and mortal again")

-- A weapon from a map comes to hand.
global.inventory_fireball, global.inventory_plasma, global.inventory_melee = false, false, false
write("!Global", "inventory_shaft", 3)
expect(global.current_spell == 3, "the shaft, as long as there is nothing else")
write("!Global", "inventory_fireball", 1)
expect(global.current_spell == 1, "the fireball")
write("!Global", "inventory_shaft", 5)
expect(global.current_spell == 1 and global.inventory_shaft == 5, "more shafts change nothing")
write("!Global", "inventory_plasma", true)
expect(global.current_spell == 2, "the plasma")
write("!Global", "mod_melee_wrench", 1)
expect(global.mod_melee_current == 2, "the wrench")

-- Values keep their kind; paths and lists lead further.
local chest = create("ent_storage", 50, 50, {e_name = "chest", e_tag = "box"})
local relay = create("ent_activator", 80, 50, {e_name = "relay", e_tag = "box", chest = chest})
write("chest", "e_string_value20", "007")
expect(chest.e_string_value20 == "007", "a text stays a text")
write("chest", "e_string_value20", "!null")
expect(chest.e_string_value20 == "", "the empty text has a word of its own")
write("relay", "chest.e_number_value07", 7)
expect(chest.e_number_value07 == 7, "into what a variable holds")
chest.list = {1, 2, 3}
write("chest", "list", 9, {e_array_2nd_dim = 4})
expect(chest.list[3] == 3 and chest.list[4] == 0 and chest.list[5] == 9, "a list grows")
write("chest", "list", 5, {e_array_1st_dim = 1, e_array_2nd_dim = 1})
expect(chest.list[2][2] == 5, "an element becomes a list")
write("chest", "list", 9, {e_array_1st_dim = 100001})
write("chest", "e_number_value07", 9, {e_array_1st_dim = 2})
expect(#chest.list == 5 and chest.e_number_value07 == 7, "what isn't possible changes nothing")
expect(select(2, log():gsub("is not an _arrayay!", "")) == 2, "and is told of")
write("!Any", "chest.colour", "red", {e_sort_method = 3, e_sort_tag = "box", e_sort_position = 5})
expect(log():find("ERROR! Programmation terget 'chest' not found ! In ent_programmer", 1, true), "the chest holds no chest")
expect(chest.colour == "red", "but the other target was written")

-- Activating, turning, killing.
write("chest", "!Activate", 0.5)
expect(not chest.e_activated, "not by half a number")
local compare = create("ent_comparator", 0, 0, {e_input_a = "Door", e_input_b = "Door", e_output_target = "chest", e_output_parm = "!Activate"})
activate(compare)
expect(chest.e_activated, "but by a true comparison")
write("relay", "direction", "chest")
expect(relay.direction == 180, "towards somebody")
write("relay", "direction", "~nobody")
expect(relay.direction == 180, "nobody is nowhere")

for _, hit_points in ipairs{"5x0", 0, -5, -666} do
  create("obj_monster_wandering", player.x + 60, player.y, {e_name = "victim"})
  write("victim", "monster_hp", hit_points)
  local alive = named "victim"
  expect((alive and alive.monster_hp) == (hit_points == "5x0" and 50 or nil), "hit points: " .. hit_points)
  if alive then destroy(alive) end
end

-- A grabber copies; without anything to read it writes what it read last.
local function grab(fields)
  fields.e_output_target, fields.e_output_parm = "chest", "e_number_value00"
  local grabber = create("ent_grabber", 0, 0, fields)
  activate(grabber)
  return chest.e_number_value00, grabber
end
expect(grab{e_input_target = "nobody", e_input_parm = "x"} == -4, "nothing was ever read")
local value, grabber = grab{e_input_target = "relay", e_input_parm = "x"}
expect(value == 80, "the relay's place")
grabber.e_input_target = "nobody"
chest.e_number_value00 = 1
activate(grabber)
expect(chest.e_number_value00 == 80, "what was read last")
expect(grab{e_input_target = "!Global", e_input_parm = "inventory_shaft"} == 5, "a global")
expect(grab{e_input_target = "chest", e_input_parm = "list", e_array_grab_1st_dim = 1, e_array_grab_2nd_dim = 1} == 5, "an element")
expect(grab{e_input_target = "chest", e_input_parm = "list", e_array_grab_1st_dim = 50} == -4, "beyond the end")
expect(grab{e_input_target = "!Any", e_input_parm = "x", e_second_sort_method = 2, e_second_sort_tag = "box"} == 80, "by distance")
activate(create("ent_grabber", 0, 0, {e_input_target = "chest", e_input_parm = "list", e_output_target = "chest", e_output_parm = "list", e_array_1st_dim = 0}))
expect(log():find("'list' can't hold itself", 1, true), "no list goes into itself")

-- Constants by name.
local constant = create("ent_constant", 0, 0, {e_constant = "SCORE_KILL", e_output_target = "chest", e_output_parm = "e_number_value01"})
activate(constant)
expect(chest.e_number_value01 == 35, "a constant of the game")
constant.e_constant = "score_kill"
activate(constant)
expect(log():find("ERROR! There is no constant with name score_kill", 1, true), "letters count")

-- One job an activation, or a job in every step.
local sum = create("ent_calculator", 0, 0, {e_name = "sum", e_input_a = 1, e_input_a_multiplied = true, e_output_target = "sum", e_output_parm = "e_input_b"})
activate(sum)
expect(sum.e_input_b == 0.5, "once")
sum.e_disable, sum.e_input_b = false, 0
activate(sum)
frames(59)
expect(sum.e_input_b == 30, "30 a second")
activate(sum)
frames(60)
expect(sum.e_input_b == 30, "off")

-- The cooldown holds back the firing, not the writing.
local switched = create("ent_counter", 0, 0, {e_name = "fired", e_counter = 1000})
local many = create("ent_multiprogrammer", 0, 0, {
  e_target = "fired", e_prog_target = "chest", e_prog_parm = "e_string_value00", e_prog_string = "a",
  e_prog_target5 = "chest", e_prog_parm5 = "e_string_value01", e_prog_value5 = 5})
for _ = 1, 3 do
  chest.e_string_value01 = ""
  activate(many)
  expect(chest.e_string_value00 == "a" and chest.e_string_value01 == 5, "both are written every time")
end
expect(switched.e_term_counter == 1, "but it fires once")
many.e_disable = false
activate(many)
frames(185)
expect(switched.e_term_counter == 4, "and once a second while it is on")

-- Those that set one another off in a circle come to an end, too.
for i = 1, 60 do
  create("ent_programmer", 0, 0, {e_name = "ring" .. i, e_prog_target = "ring" .. i % 60 + 1, e_prog_parm = "!Activate", e_prog_value = 1})
end
activate(named "ring1")
expect(boxes()[#boxes()]:find("Call in frame overflow detected", 1, true), "a ring of programmers")
