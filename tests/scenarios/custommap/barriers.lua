-- A solid picture stops the player whether it can be seen or not, until it is taken away. That stays so after a load. No scene
-- puts anybody into one, not even as the map begins.
local tiled = require "tiled"
local hall = require "hall"
local saved_games = require "saved_games"

start{args = {"-nologo", "-map", "way.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {["maps/way.tmj"] = tiled.map{
  width = 60, height = 40, layers = {tiled.things{{"obj_Player", 300, 300},
    {"obj_abel", 700, 300, properties = {e_name = "abel"}},
    {"ent_sequencer", 10, 20, properties = {e_activated = true, e_slave_npc = "abel", e_jump_npc = "altar"}},
    {"ent_interact", 700, 500, properties = {e_name = "altar", e_solid_type = 1}},
    {"ent_decor", 400, 300, properties = {e_name = "barrier", e_sprite = ":32:64:", e_mask = ":32:64:", e_solid_type = 1, e_activated = true}},
    {"ent_destroyer", 10, 10, properties = {e_name = "open", e_destroy_target = "barrier"}}}}}}}
wait_until(function() return room() == "rm_custommap" end, 900)
frames(10)
expect(first "obj_abel" and first("obj_abel").y > 480, "Abel stands by the altar")

local function gets_through()
  hall.stand_at(340, 320)
  key.hold "d"
  frames(120)
  key.release "d"
  frames(2)
  return first("obj_Player").x > 440
end
expect(not gets_through(), "nobody walks through it")
activate(named "barrier")
expect(not gets_through(), "nor where it was a moment ago")
activate(named "open")
expect(gets_through(), "once it is taken away the way is free")
saved_games.save(1)
saved_games.load(1)
expect(gets_through(), "and so it is after a load")
