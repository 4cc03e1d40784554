-- Whoever is led somewhere when the game is saved goes on from there after a load, after the personal hell, and when a new
-- start of the program loads the game. A riddle that wasn't solved then isn't solved.
local games = require "saved_games"
local tiled = require "tiled"

local function waypoint(name, x, y, next) return {"ent_waypoint", x, y, properties = {e_name = name, e_next = next or ""}} end
local map = tiled.map{width = 60, height = 40, properties = {level_lightmap = "#ffffffff", riddle = 1}, layers = {tiled.things{
  {"obj_Player", 200, 200},
  {"ent_forceload_area", 0, 0, width = 960, height = 640, properties = {e_activated = true}},  -- nothing sleeps
  {"obj_NPC", 120, 500, properties = {e_name = "Guide"}}, {"obj_NPC", 100, 620, properties = {e_name = "Other"}},
  {"obj_solidwall", 96, 530, width = 96, height = 16},  -- from its far side nobody finds back to the first point
  waypoint("Way1", 220, 500, "Way2"), waypoint("Way2", 220, 580, "Way3"), waypoint("Way3", 120, 580),
  {"ent_movement", 100, 500, properties = {e_name = "Lead", e_slave = "Guide", e_move_target = "Way1", e_move_spd = 2.0,
                                           e_sort_type = "obj_NPC", e_target = "Arrived"}},
  {"ent_counter", 0, 0, properties = {e_name = "Arrived", e_counter = 1000000}},
  {"ent_decor", 400, 400, properties = {e_name = "Lift", e_sprite = "spr_key", e_activated = true}},
  {"ent_movement", 0, 0, properties = {e_name = "Raise", e_slave = "Lift", e_move_type = 2, e_move_spd = 2.0,
                                       e_move_dist = 100.0, e_target = "Up"}},
  {"ent_counter", 0, 0, properties = {e_name = "Up", e_counter = 1000000}},
  {"ent_programmer", 0, 0, properties = {e_name = "Solve", e_prog_target = "!Global", e_prog_parm = "riddle", e_prog_value = 5}},
  {"ent_programmer", 0, 0, properties = {e_name = "Find", e_prog_target = "!Global", e_prog_parm = "found", e_prog_value = 1}},
}}}
start{args = {"-map", "maps/way.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {["maps/way.tmj"] = map}}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(10)

activate(named "Lead")
wait_until(function() return named "Guide".y > 560 end, 400)
activate(named "Raise")
wait_until(function() return named "Lift".x >= 490 end, 100)
local from = named "Guide".x
expect(from < 215 and from > 140 and named "Lead".e_progress, "the guide is on the last part of the way")
games.save(1)
activate(named "Solve")
activate(named "Find")
global.storage05 = 5

local function goes_on(when)
  local function check(holds, what) expect(holds, when .. ": " .. what) end
  check(global.riddle == 1 and global.found == nil and global.storage05 == 0, "the riddle isn't solved")
  global.cheat_notarget = true
  local furthest = 0
  wait_until(function()
    furthest = math.max(furthest, named "Guide".x)
    return named "Arrived".e_term_counter > 0
  end, 200)
  check(furthest <= from + 1, "the guide goes on, and not back to the first point: " .. furthest)
  check(named "Arrived".e_term_counter == 1 and named "Other".x == 100, "arrives, and is the same")
  near(named "Lift".x, 500, 3, when .. ": the lift goes as far as was left")
  check(named "Up".e_term_counter == 1 and not named "Raise".e_progress, "and is up")
end
games.load(1)
goes_on "After a load"
games.load(1)
activate(named "Solve")
activate(named "Find")
games.lose_the_mind_and_come_back()
expect(global.riddle == 5 and global.found == 1, "After the personal hell what was solved is solved")
games.load_after_a_new_start()
frames(3)
goes_on "After a new start"

-- The way back from the hell is a save of its own.
games.load(1)
games.lose_the_mind_and_come_back()
goes_on "After the personal hell"
