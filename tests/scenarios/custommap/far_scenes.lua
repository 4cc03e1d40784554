-- Scenes that play at the other end of the map, where everybody sleeps until the view comes. Who is dead or doesn't exist
-- keeps nobody waiting.
local tiled = require "tiled"
local saved_games = require "saved_games"

local function scene(name, properties)
  properties.e_name, properties.e_sequence, properties.e_target = name, true, "over"
  return {"ent_sequencer", 20, 20, properties = properties}
end
start{args = {"-nologo", "-map", "long.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {["maps/long.tmj"] = tiled.map{
  width = 160, height = 40, properties = {level_lantern_allowed = false}, layers = {tiled.things{{"obj_Player", 300, 300},
    {"obj_monster_wandering", 1800, 300, width = 64, height = 64, properties = {e_name = "boss"}},
    {"obj_item_medkit", 1600, 200, properties = {e_name = "kit"}}, {"obj_legacy_wall", 1900, 120, width = 32, height = 192},
    {"ent_waypoint", 2000, 200, properties = {e_name = "post", e_next = "last post"}},
    {"ent_waypoint", 2000, 260, properties = {e_name = "last post"}}, {"ent_counter", 20, 40, properties = {e_name = "over", e_counter = 99}},
    scene("show the boss", {e_follow_cam = "boss"}), scene("show the kit", {e_follow_cam = "kit"}),
    scene("come back", {e_follow_cam = "!Player"}),
    scene("send the boss", {e_slave_monst = "boss", e_move_monst = "post"}), scene("send nobody", {e_slave_monst = "bos", e_move_monst = "post"}),
    scene("show nobody", {e_follow_cam = "bos"})}}}}}
wait_until(function() return room() == "rm_custommap" end, 900)
frames(60)
expect(not first "obj_monster_wandering", "out of sight they sleep")

local function play(name)
  local seen, scenes = 0, named("over").e_term_counter
  activate(named(name))
  wait_until(function()
    seen = math.max(seen, global.camera_x + 160)
    return not global.sequence_enabled
  end, 1200)
  expect(named("over").e_term_counter == scenes + 1, name .. " is over")
  return seen
end
for name, place in pairs{["show the boss"] = 1800, ["show the kit"] = 1600} do
  near(play(name), place, 10, name)
  play "come back"
  frames(60)
end
for _, name in ipairs{"send nobody", "show nobody"} do near(play(name), 300, 70, name) end

activate(named "send the boss")
frames(30)
saved_games.save(1)
saved_games.load(1)
wait_until(function() return not global.sequence_enabled end, 1200)
play "show the boss"
near(first("obj_monster_wandering").y, 260, 1, "the large boss has gone round a wall to both posts, also after a load in the middle")

-- Where a map lets its entities sleep, too, those awake that are to end the scene.
global.unload_entities = true
local player = first "obj_Player"
create("ent_waypoint", player.x + 1000, player.y, {e_name = "far", e_next = "further"})
create("ent_waypoint", player.x + 1100, player.y, {e_name = "further"})
activate(create("ent_sequencer", player.x, player.y, {e_sequence = true, e_sequence_off = false, e_move_player = "far", e_move_player_type = 2, e_follow_cam = "!Player", e_target = "let go"}))
create("ent_sequencer", player.x, player.y, {e_name = "let go", e_sequence = true, e_sequence_on = false})
wait_until(function() return not global.sequence_enabled end, 1200)
near(player.x, 1400, 1, "the player has come to the end of a long way, and the keys are back")
