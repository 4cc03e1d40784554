-- What a map has given its things, and what has been changed since, is there again after a load, after the personal hell,
-- and when a new start of the program loads the game.
local games = require "saved_games"
local tiled = require "tiled"

local function waypoint(name, x, y, next) return {"ent_waypoint", x, y, properties = {e_name = name, e_next = next or ""}} end
local function writes(name, x, target, parameter, value)
  return {"ent_programmer", x, 20, properties = {e_name = name, e_prog_target = target, e_prog_parm = parameter,
                                                 e_prog_value = value, e_sort_type = target == "!Any" and "obj_cycler" or nil}}
end
local function copies(name, x, from, to)
  return {"ent_grabber", x, 20, properties = {e_name = name, e_input_target = "!Global", e_input_parm = from,
                                              e_output_target = "!Global", e_output_parm = to}}
end
local map = tiled.map{width = 60, height = 40, properties = {level_lightmap = "#ffffffff", riddle = 1}, layers = {tiled.things{
  {"obj_Player", 200, 300},
  {"ent_forceload_area", 0, 0, width = 960, height = 640, properties = {e_activated = true}},  -- nothing sleeps

  {"obj_interact_fireplace", 100, 100, properties = {fireplace_activated = true}},
  {"obj_interact_crystalBlue", 160, 100}, {"obj_interact_crystalBlue", 200, 100}, {"obj_interact_crystalBlue", 240, 100},
  {"obj_monster_wandering", 700, 500, width = 64, height = 96,
   properties = {e_name = "Boss", lantern_immunity = true, randomrun_immunity = true, snd_death = "snd_button"}},
  {"obj_item_bandage", 300, 100, properties = {restore_health = 55.0, item_score = 99.0, randomrun_immunity = true}},
  {"obj_gas", 900, 60},
  {"obj_cycler_bed1", 400, 100, properties = {e_name = "Bed"}},
  {"obj_light_small_blue", 440, 100, properties = {e_name = "Lamp"}},
  {"obj_light_small_blue", 480, 100, properties = {e_name = "Dark"}},

  -- The guide goes round a wall, to the door that she is to open.
  {"obj_NPC", 120, 500, properties = {e_name = "Guide"}},
  waypoint("Way1", 200, 500, "Way2"), waypoint("Way2", 200, 580, "Way3"), waypoint("Way3", 120, 580),
  {"ent_movement", 0, 0, properties = {e_name = "Lead", e_slave = "Guide", e_move_target = "Way1", e_move_spd = 2,
                                       e_sort_type = "obj_NPC", e_target = "Arrived"}},
  {"ent_counter", 0, 0, properties = {e_name = "Arrived", e_counter = 1000000}},
  {"ent_decor", 400, 400, properties = {e_name = "Lift", e_sprite = "spr_key", e_activated = true}},
  {"ent_movement", 0, 0, properties = {e_name = "Raise", e_slave = "Lift", e_move_type = 2, e_move_spd = 2, e_move_dist = 100}},

  -- Of one name: one copies and one writes, in either order.
  copies("Early", 20, "storage01", "storage02"), writes("Early", 40, "!Global", "storage01", 7),
  writes("Late", 60, "!Global", "storage03", 7), copies("Late", 80, "storage03", "storage04"),
  writes("Solve", 100, "!Global", "riddle", 5), writes("Solve", 110, "!Global", "found", 1),
  writes("Solve", 120, "!Global", "storage05", 5),
}}}
start{args = {"-map", "maps/made.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {["maps/made.tmj"] = map}}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(10)
global.cheat_notarget = true

local function called(name, kind)
  for _, one in ipairs(all(kind or "instance")) do if one.e_name == name then return one end end
end
local crystals = {}
for i, crystal in ipairs(all "obj_interact_crystalBlue") do crystals[i] = crystal.sprite_index end
local boss = called "Boss"
local width = boss.sprite_width
expect(width == 64, "the map's boss is large")
local bed, lamp, dark = called "Bed", called "Lamp", called "Dark"
bed.image_blend, bed.image_angle, lamp.light_color, dark.visible = 255, 30, 12345, false
boss.image_blend = 65280
called("Lead").e_move_spd = 2

local function order()
  for cell = 1, 4 do global["storage0" .. cell] = 0 end
  for _, name in ipairs{"Early", "Late"} do
    for _, one in ipairs(all "ent_programmer") do if one.e_name == name then one.e_tag = name end end
  end
  console "enable complex commands"
  for _, name in ipairs{"Early", "Late"} do
    create("ent_activator", 0, 0, {e_name = "Set" .. name, e_target = name})
    activate(named("Set" .. name))
    destroy(named("Set" .. name))
  end
  return global.storage02 .. " " .. global.storage04
end
local at_first = order()
expect(at_first == "0 7" or at_first == "7 0", "the order matters: " .. at_first)

local function is_as_it_was(when)
  local function check(holds, what) expect(holds, when .. ": " .. what) end
  check(first "obj_interact_fireplace".fireplace_activated and first "obj_interact_fireplace".image_index >= 1, "the fire burns")
  for i, crystal in ipairs(all "obj_interact_crystalBlue") do
    check(crystal.sprite_index == crystals[i], "crystal " .. i .. " has its shape")
  end
  boss = called "Boss"
  check(boss.sprite_width == width and boss.image_blend == 65280, "the boss is large, and green")
  check(boss.lantern_immunity and boss.randomrun_immunity and boss.snd_death == "snd_button", "and what the map made of him")
  local bandage = first "obj_item_bandage"
  check(bandage.restore_health == 55 and bandage.item_score == 99 and bandage.randomrun_immunity, "the bandage heals as well")
  bed, lamp, dark = called "Bed", called "Lamp", called "Dark"
  check(bed.image_blend == 255 and bed.image_angle == 30, "the bed is as red and as crooked")
  check(lamp.light_color == 12345 and not dark.visible, "one lamp shines otherwise, one not at all")
  check(order() == at_first, "who bears one name acts in the old order: " .. order())
  check(not first "obj_gas", "what has blown away stays away")
end

wait_until(function() return not first "obj_gas" end, 1200)
is_as_it_was "At first"
games.save(1)
games.load(1)
is_as_it_was "After a load"
games.save(1)
games.load(1)
is_as_it_was "After another"
games.lose_the_mind_and_come_back()
is_as_it_was "After the personal hell"
games.save(1)
games.load_after_a_new_start()
frames(10)
global.cheat_notarget = true
is_as_it_was "After a new start"
