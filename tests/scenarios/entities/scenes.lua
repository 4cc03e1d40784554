-- The sequencer directs the player, monsters and the camera from waypoint to waypoint.
local player = require("hall").open()
global.cheat_notarget = true
local x, y = player.x, player.y
local director, level = first "obj_scriptedSequence", first "obj_controller"

local counter = create("ent_counter", 0, 0, {e_name = "over", e_counter = 1000})
local function over() return counter.e_term_counter end
local function point(name, px, py, next_name) return create("ent_waypoint", px, py, {e_name = name, e_next = next_name or ""}) end
local function sequencer(fields)
  fields.e_target = "over"
  return create("ent_sequencer", 0, 0, fields)
end
local function is_at(thing, px, py) return thing.x == px and thing.y == py end

-- Nobody to move: it only switches the mode, and fires.
local switch = sequencer{e_sequence = true, e_sequence_off = false}
activate(switch)
expect(over() == 1 and global.sequence_enabled and not switch.e_progress, "the keys rest")
switch.e_sequence_on = false
activate(switch)
expect(over() == 2 and not global.sequence_enabled, "and are back")

-- Three points to walk, while the keys rest and the camera goes its own way.
point("a", x + 40, y, "b")
point("b", x + 40, y + 40, "c")
point("c", x, y + 40)
point("camera", x + 100, y)
local scene = sequencer{e_sequence = true, e_move_player = "a", e_move_cam = "camera", e_delay = 15}
activate(scene)
key.hold "w"
frames(15)
near(player.x, x + 15, 1, "at a walk")
wait_until(function() return is_at(player, x + 40, y) end, 60)
wait_until(function() return is_at(player, x + 40, y + 40) end, 60)
expect(global.sequence_enabled and director.spd > 0, "the camera goes its own way")
wait_until(function() return not scene.e_progress end, 60)
key.release "w"
expect(is_at(player, x, y + 40) and not global.sequence_enabled and over() == 2, "they have arrived")
frames(31)
expect(over() == 3, "half a second later it fires")

-- Set off twice, it leaves everybody standing and fires nothing.
player.x, player.y, player.xx, player.yy = x, y, x, y
local guards = {}
for i = 1, 2 do guards[i] = create("obj_monster_wandering", x - 100, y + 40 * i, {e_name = "guard"}) end
point("post", x - 200, y)
scene = sequencer{e_sequence = true, e_move_player = "a", e_slave_monst = "guard", e_move_monst = "post", e_follow_cam = "guard"}
activate(scene)
frames(20)
expect(player.x > x and guards[1].x < x - 100 and guards[2].x < x - 100, "all set out")
expect(director.customFollow, "the camera follows")
activate(scene)
frames(2)
local px, gx = player.x, guards[2].x
frames(30)
expect(player.x == px and guards[2].x == gx and not guards[1].wpt and not director.customFollow, "all stand")
expect(over() == 3 and not scene.e_progress and not global.sequence_enabled, "and nothing fires")

-- Two triggers side by side, which set it off twice in a frame, begin it.
activate(scene)
activate(scene)
expect(scene.e_progress and global.sequence_enabled, "begun")
frames(1)

-- It may be ended and begun anew at once. A part that leaves the keys to the next one does so when something ends it, too.
activate(scene)
expect(not scene.e_progress and not global.sequence_enabled, "ended")
scene.e_sequence_off = false
activate(scene)
expect(scene.e_progress and global.sequence_enabled, "and begun anew")
frames(1)
activate(scene)
expect(not scene.e_progress and global.sequence_enabled, "whatever has ended it leads on")
global.sequence_enabled = false

-- A time limit. Who hasn't arrived is put at the end of the way, but not into a desk; one that leads round ends where it closes.
create("obj_cyclerwall", x - 232, y + 4, {image_xscale = 4})
point("round1", x, y + 100, "round2")
point("round2", x + 50, y + 100, "round3")
point("round3", x + 50, y + 150, "round2")
scene = sequencer{e_sequence = true, e_sequence_dur = 15, e_move_player = "round1", e_slave_monst = "guard", e_move_monst = "post"}
activate(scene)
frames(30)
expect(scene.e_progress and player.y < y + 50, "still on the way")
frames(1)
expect(over() == 4 and not scene.e_progress, "the time is up")
expect(is_at(player, x + 50, y + 100) and math.abs(guards[1].x - x + 200) < 20 and not guards[1].wpt, "all are there")

-- The view jumps, and whom it shows there can be sent at once.
local far = create("obj_monster_wandering", 100, 700, {e_name = "far"})
create("ent_node", 100, 700, {e_name = "there"})
frames(5)
scene = sequencer{e_sequence = true, e_jump_cam = "there", e_jump_cam_smooth = false, e_slave_any = "far", e_move_any = "post", e_sequence_dur = 3}
activate(scene)
expect(is_at(level, 100, 700) and global.camera_x < 1, "it is there in the same frame")
expect(scene.e_term_move_any, "the sleeper sets out")
frames(10)

-- A scene may play out of sight: who pauses at a waypoint there doesn't fall asleep.
point("out of sight", 60, 700, "further")
point("further", 60, 660)
far.x, far.y, far.xx, far.yy = 100, 700, 100, 700
scene = sequencer{e_jump_cam = "there", e_jump_cam_smooth = false, e_slave_any = "far", e_move_any = "out of sight"}
activate(scene)
frames(2)
level.x, level.y = x, y
wait_until(function() return not scene.e_progress end, 300)
expect(is_at(far, 60, 660), "it has arrived")

-- A flight ends with the way.
scene = sequencer{e_sequence = true, e_jump_player = "a", e_move_player = "b", e_move_player_type = 3}
activate(scene)
frames(3)
expect(global.player_teleport and playing "sound_playerTeleport1", "it flies")
wait_until(function() return not scene.e_progress end, 60)
frames(2)
expect(not global.player_teleport and is_at(player, x, y + 40), "and is there")
activate(scene)
frames(3)
expect(scene.e_progress and global.player_teleport, "once more, from the beginning to where the player still stood")
wait_until(function() return not scene.e_progress end, 60)

-- A cut doesn't land the player, who would die outside of the level.
point("outside", -60, y)
point("further out", -60, y + 40)
scene = sequencer{e_sequence = true, e_sequence_off = false, e_move_player = "outside", e_move_player_type = 3}
local cut = sequencer{e_name = "cut", e_sequence = true, e_jump_player = "further out", e_move_player = "a", e_move_player_type = 3}
scene.e_target = "cut"
activate(scene)
wait_until(function() return cut.e_progress end, 300)
wait_until(function() return not cut.e_progress end, 300)
expect(global.player_health == 100 and is_at(player, x, y + 40), "the flight goes on from there")
