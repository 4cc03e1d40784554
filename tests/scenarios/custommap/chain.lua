-- One map leads to the next, and a map that isn't there leaves the player where they are.
local tiled, saved_games = require "tiled", require "saved_games"
local function map_with_exit(to)
  return tiled.map{width = 40, height = 30, layers = {tiled.things{
    {"obj_Player", 160, 120}, {"ent_changelevel", 200, 120, properties = {e_name = "exit", e_level_next = to}}}}}
end
start{args = {"-map", "maps/tour.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
  files = {["maps/tour.tmj"] = map_with_exit "rm_level_mansion", ["maps/tour/rm_level_mansion.tmj"] = map_with_exit "part3"}}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(10)
expect(global.entry_custommap_name == "", "the first map begins the chain")
activate(named "exit")
frames(10)
local second = "maps/tour/rm_level_mansion.tmj"
expect(global.custommap_name:find(second, 1, true), "the next map is played, also under the name of a level of the game: " .. global.custommap_name)
expect(global.entry_custommap_name:find("maps/tour.tmj", 1, true), "the chain knows where it began")
near(global.arcade_score, 1000, 1, "the level counts")
expect(named "exit", "with its own things")

activate(named "exit")
frames(10)
expect(global.custommap_name:find(second, 1, true), "there is no third map")
near(global.arcade_score, 1000, 1, "so nothing is counted")
expect(boxes()[1]:find "Can't find next custommap.*maps/tour/part3.tmj", "and everybody is told where it would have to lie")

-- A map that saves at its exit leads on before that is done. It is done behind the door. What it writes there lies with
-- its own files, whichever comes first.
local function at_exit(...)
  local things = {{"obj_Player", 160, 120}, {"ent_activator", 180, 120, properties = {e_name = "leave", e_target = "exit"}}}
  local exit = {e_name = "exit", e_level_next = "part2", e_write_file = "done"}
  for _, kind in ipairs{...} do things[#things + 1] = {kind, 200, 120, properties = exit} end
  return tiled.map{width = 40, height = 30, layers = {tiled.things(things)}}
end
for order, first_map in ipairs{at_exit("ent_save", "ent_changelevel", "ent_writer"),
                               at_exit("ent_writer", "ent_changelevel", "ent_save")} do
  start{args = {"-map", "maps/tour.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
    files = {["maps/tour.tmj"] = first_map, ["maps/tour/part2.tmj"] = map_with_exit "part3"}}
  wait_until(function() return room() == "rm_custommap" end, 600)
  frames(10)
  if order == 2 then  -- from then on the level acts before its things
    saved_games.save(1)
    saved_games.load(1)
  end
  named("leave").e_activated = true
  frames(10)
  expect(global.custommap_name:find "part2" and exists "save/nocthera_auto.nsave", "saved behind the exit")
  expect(exists "maps/tour/done.txt", "and the first map knows that it is done")
end

-- Two maps whose players begin in the doorway to the other one don't pass them to and fro for ever.
local function doorway(to)
  return tiled.map{width = 40, height = 30, layers = {tiled.things{
    {"obj_Player", 160, 120}, {"ent_trigger", 140, 100, width = 40, height = 40, properties = {e_target = "exit"}},
    {"ent_changelevel", 200, 120, properties = {e_name = "exit", e_level_next = to}}}}}
end
start{args = {"-map", "maps/house.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
  files = {["maps/house.tmj"] = doorway "hall", ["maps/house/hall.tmj"] = doorway "attic", ["maps/house/attic.tmj"] = doorway "hall"}}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(200)
expect(#boxes() == 1 and boxes()[1]:find "as soon as it begins", "their maker is told")
expect(global.arcade_score < 10000, "and no level counts any more")
key.press "escape"
frames(5)
expect(first "obj_pause".game_paused, "the player can leave")
