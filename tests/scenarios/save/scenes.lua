-- A scene that is saved in the middle and loaded goes on and ends. Nobody is left standing with their keys at rest.
local games = require "saved_games"
require("main_menu").open()
global.cheat_notarget = true
go "rm_hall"
frames(10)
local player = first "obj_Player"
local x, y = player.x, player.y

create("ent_counter", 0, 0, {e_name = "over", e_counter = 1000})
create("ent_waypoint", x + 140, y, {e_name = "from"})  -- far from where the room begins
create("ent_waypoint", x + 140, y + 40, {e_name = "to", e_next = "home"})
create("ent_waypoint", x, y + 40, {e_name = "home"})
create("ent_waypoint", x + 100, y, {e_name = "camera"})

for _, controls in ipairs{0, 2} do
  global.config_controls = controls
  local scene = create("ent_sequencer", 0, 0, {e_name = "scene", e_sequence = true, e_jump_player = "from", e_move_player = "to",
                                               e_move_cam = "camera", e_target = "over"})
  activate(scene)
  frames(10)
  games.save(1)
  games.load(1)
  player, scene = first "obj_Player", named "scene"
  near(player.x, x + 140, 1, "on its way")
  expect(player.y > y and player.y < y + 35, "no step was lost")
  local before = named("over").e_term_counter
  wait_until(function() return not scene.e_progress end, 300)
  expect(player.x == x and player.y == y + 40 and not global.sequence_enabled, "it arrives")
  expect(named("over").e_term_counter == before + 1, "the scene ends as it should")
  destroy(scene)
end
key.hold "d"
frames(10)
key.release "d"
expect(player.x > x + 5, "and the player walks")

-- Who was sent somewhere by one scene, and then elsewhere by another, goes there after a load, too.
create("obj_abel", x, y + 80, {e_name = "abel"})
local second = create("ent_sequencer", 0, 0, {e_slave_npc = "abel", e_move_npc = "home"})
activate(create("ent_sequencer", 0, 0, {e_slave_npc = "abel", e_move_npc = "camera"}))
frames(30)
activate(second)
frames(5)
games.save(1)
games.load(1)
frames(200)
local abel = named "abel"
expect(abel.x == x and abel.y == y + 40, "he goes where he was sent last")

-- Of two of one name still only one goes on from the first waypoint.
create("ent_waypoint", x - 100, y + 120, {e_name = "first", e_next = "second"})
create("ent_waypoint", x + 100, y + 120, {e_name = "second"})
for i = 1, 2 do create("obj_abel", x - 60, y + 60 + 30 * i, {e_name = "guard"}) end
activate(create("ent_sequencer", 0, 0, {e_sequence = true, e_slave_npc = "guard", e_move_npc = "first"}))
frames(90)
games.save(1)
games.load(1)
wait_until(function() return not global.sequence_enabled end, 600)
local places = {}
for _, guard in ipairs(all "obj_abel") do
  if guard.e_name == "guard" then places[#places + 1] = guard.x end
end
table.sort(places)
near(places[1], x - 100, 30, "one stays there")
near(places[2], x + 100, 1, "the other has gone on")

-- No sound survives a load: a loop begins anew, and who waited for the end of one fires.
create("ent_counter", 0, 0, {e_name = "heard", e_counter = 1000})
activate(create("ent_sound", 0, 0, {e_sound = "music_box", e_target = "heard"}))
activate(create("ent_sound", 0, 0, {e_sound = "sound_FX_torch", e_sound_loop = true}))
frames(2)
games.save(1)
games.load(1)
frames(2)
expect(named("heard").e_term_counter == 1 and playing "sound_FX_torch" and not playing "music_box", "sounds after a load")
