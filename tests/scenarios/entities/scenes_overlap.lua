-- Scenes, titles and parties hold the player, each for itself: the last one to let go frees them.
local hall = require "hall"
local player = hall.open()
global.cheat_notarget = true
local x, y = player.x, player.y
local director, level = first "obj_scriptedSequence", first "obj_controller"
local counter = create("ent_counter", 0, 0, {e_name = "over", e_counter = 1000})
local function over() return counter.e_term_counter end
local function scene(fields)
  fields.e_target = "over"
  local made = create("ent_sequencer", 0, 0, fields)
  activate(made)
  return made
end
local function seconds_until(done) return wait_until(done, 900) / 60 end
local function free() return not global.sequence_enabled end

create("ent_node", x + 60, y, {e_name = "near"})
create("ent_node", x + 300, y, {e_name = "far"})
create("ent_node", x, y + 60, {e_name = "elsewhere"})

-- A title over an opening scene: the shorter one ends within the other.
for _, case in ipairs{{"near", 3.4, "the title"}, {"far", 5, "the scene"}} do
  hall.stand_at(x, y)
  create("obj_gamelogo", 0, 0)
  local opening = scene{e_sequence = true, e_move_player = case[1]}
  frames(2)
  near(seconds_until(free), case[2], 0.2, case[3] .. " lets go last")
  expect(not opening.e_progress, "the scene is over")
end

-- A scene within a party, and a party within a scene.
for _, party_ends_first in ipairs{true, false} do
  hall.stand_at(x, y)
  local music = create("obj_rave", x, y - 20)
  frames(2)
  key.press "enter"
  frames(10)
  expect(music.rave, "a party")
  local meanwhile = scene{e_sequence = true, e_move_player = party_ends_first and "far" or "near"}
  frames(party_ends_first and 200 or 100)
  expect(not free() and meanwhile.e_progress == party_ends_first, "somebody holds the player")
  if party_ends_first then
    destroy(music)
    frames(1)
    expect(not free() and meanwhile.e_progress, "the scene goes on without music")
    seconds_until(free)
    expect(not meanwhile.e_progress, "until it is over")
  else
    destroy(music)
    frames(1)
    expect(free(), "the party was the last")
  end
end

-- Two scenes at once. One that only gives the keys back ends all of them.
hall.stand_at(x, y)
local guard = create("obj_abel", x, y + 100, {e_name = "guard"})
local long = scene{e_sequence = true, e_slave_npc = "guard", e_move_npc = "far"}
local short = scene{e_sequence = true, e_move_player = "near"}
wait_until(function() return not short.e_progress end, 100)
expect(not free() and long.e_progress, "the longer one holds on")
scene{e_sequence = true, e_sequence_on = false}
expect(free(), "the keys are given back")
activate(long)

-- One that leaves the keys to others goes on when these have given them back.
long = scene{e_sequence = true, e_sequence_off = false, e_slave_npc = "guard", e_move_npc = "far"}
hall.stand_at(x, y)
short = scene{e_sequence = true, e_move_player = "near"}
wait_until(function() return not short.e_progress end, 100)
expect(free() and long.e_progress, "the player is free, and the guard walks on")
activate(long)
destroy(guard)

-- One that only takes the keys has no end: the next one that ends gives them back.
hall.stand_at(x, y)
scene{e_sequence = true}
frames(60)
expect(not free(), "the keys rest")
local walk = scene{e_sequence = true, e_move_player = "near"}
wait_until(function() return not walk.e_progress end, 100)
expect(free(), "after the walk they are back")

-- Whoever stands in a trigger that sets a scene off in each frame can walk away.
hall.stand_at(x, y)
local look = create("ent_sequencer", 0, 0, {e_name = "look", e_sequence = true, e_move_cam = "near"})
local trigger = create("ent_trigger", x - 50, y - 50, {image_xscale = 100, image_yscale = 100, e_refresh = 0, e_target = "look"})
wait_until(function() return look.e_progress end, 5)
key.hold "a"
wait_until(function() return player.x < x - 60 end, 300)
key.release "a"
expect(free() and not look.e_progress, "out of it")
destroy(trigger)

-- The later one decides where the player goes, and both end there.
hall.stand_at(x, y)
local before = over()
scene{e_sequence = true, e_move_player = "far"}
frames(30)
scene{e_sequence = true, e_move_player = "elsewhere"}
seconds_until(free)
expect(player.x == x and player.y == y + 60 and over() == before + 2, "sent elsewhere on the way")

-- Who has two parts in a scene plays one after the other.
hall.stand_at(x, y - 60)
for i = 1, 2 do create("obj_monster_wandering", x + 100 + 40 * i, y + 60, {e_name = "both"}) end
scene{e_sequence = true, e_slave_monst = "both", e_move_monst = "near", e_slave_any = "both", e_move_any = "elsewhere"}
expect(seconds_until(free) < 14, "and the scene ends")
for _, one in ipairs(all "obj_monster_wandering") do destroy(one) end

-- Who sneaks or runs in a scene walks afterwards.
for gait = 0, 2 do
  hall.stand_at(x, y)
  scene{e_sequence = true, e_move_player = "near", e_move_player_type = gait}
  seconds_until(free)
  key.hold "a"
  frames(3)
  local from = player.x
  frames(30)
  key.release "a"
  near(from - player.x, 30, 1, "at a walk after gait " .. gait)
end

-- The view that follows somebody, and does nothing else, goes to them or stays for the time that was given, wherever
-- else it was sent.
hall.stand_at(x, y)
local boss = create("obj_monster_wandering", x + 120, y, {e_name = "boss"})
frames(60)
for _, case in ipairs{{-1, 0.5, 4}, {90, 2.9, 3.1}, {-1, 0.5, 4, "far"}} do
  local before, furthest = over(), 0
  local view = scene{e_sequence = true, e_follow_cam = "boss", e_sequence_dur = case[1], e_move_cam = case[4]}
  local took = seconds_until(function()
    furthest = math.max(furthest, level.x)
    return not view.e_progress
  end)
  expect(took > case[2] and took < case[3], "it lasts as long as it should: " .. took)
  near(furthest, boss.x, 4, "the view has come to them")
  expect(over() == before + 1 and free() and not director.customFollow, "then it is over")
  frames(120)
end

-- Who leaves the level in the middle of a run walks in the next one.
scene{e_sequence = true, e_move_player = "far", e_move_player_type = 2}
frames(10)
expect(global.player_run, "a run")
hall.enter()
expect(not global.player_run and free(), "is over with its level")

-- With her keys free the player goes where she likes. The way that a scene has for her she walks once they rest.
player, global.config_controls = first "obj_Player", 2
create("ent_node", x - 200, y, {e_name = "far"})
create("ent_node", x, y, {e_name = "here"})
scene{e_move_player = "far"}
frames(2400)
scene{e_sequence = true, e_move_cam = "here"}
frames(30)
near(player.x, x - 25, 10, "she walks")
