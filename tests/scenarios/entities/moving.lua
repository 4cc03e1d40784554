-- Portals put people elsewhere; movements take things along a way.
local calls = require "calls"
local hall = require "hall"
local player = hall.open()
local home = {x = player.x, y = player.y}

local firings = calls "fired"
local function near_to(thing, x, y) return math.abs(thing.x - x) <= 3 and math.abs(thing.y - y) <= 3 end

-- Portals. The touch comes after the step, so the player is gone in the frame in which they touch it.
local there = create("ent_node", home.x + 150, home.y, {e_name = "there"})
local function portal(fields)
  fields.e_jump_target, fields.e_target = fields.e_jump_target or "there", "fired"
  return create("ent_portal", home.x, home.y + 60, fields)
end
local function step_in(frames_in)
  hall.stand_at(home.x, home.y + 60)
  frames(frames_in or 1)
  local sent = near_to(player, there.x, there.y)
  hall.stand_at(home.x, home.y)
  return sent
end
local gate = portal{e_fx = true}
frames(2)
expect(step_in() and firings() == 1, "one step in")
expect(not step_in(), "then it rests")
frames(60)
expect(step_in() and firings() == 1, "for a second")
destroy(gate)

gate = portal{e_toggle = true, e_allowplayer = false}
frames(2)
expect(not step_in(5), "one that others arm")
activate(gate)
expect(step_in() and not step_in(5), "sends the next who comes, and only them")
destroy(gate)

gate = portal{e_useonly = true, e_usedistance = 40}
frames(2)
expect(not step_in(5), "one for the use key")
hall.stand_at(home.x, home.y + 30)
key.press "enter"
frames(2)
expect(gate.e_activated and step_in(), "is armed by it")
destroy(gate)

gate = portal{e_jump_target = "nowhere"}
frames(2)
firings()
expect(not step_in() and firings() == 1 and not gate.e_activated, "who goes nowhere sets it off as well")
destroy(gate)

gate = portal{}
local belt = create("obj_trigger_push", there.x - 32, there.y - 32, {image_xscale = 8, image_yscale = 8})
frames(60)
hall.stand_at(gate.x, gate.y)
frames(10)
near(player.x, there.x + 5, 2, "out on a belt, which carries them on and not back")
destroy(belt)
hall.stand_at(home.x, home.y)
frames(60)
local monster = create("obj_monster_wandering", gate.x, gate.y)
frames(2)
expect(near_to(monster, there.x, there.y), "monsters, too")
destroy(monster)
destroy(gate)
frames(60)
firings()

-- Ways of three points, round a wall.
local function way(...)
  for i, point in ipairs{...} do
    create("ent_waypoint", home.x + point[1], home.y + point[2], {e_name = "way" .. i, e_next = "way" .. i + 1})
  end
end
way({0, 0}, {100, 0}, {100, 60})
local function movement(fields)
  fields.e_slave, fields.e_target = "slave", "fired"
  return create("ent_movement", 0, 0, fields)
end
local slave = create("ent_node", home.x - 50, home.y, {e_name = "slave"})
local walk = movement{e_move_target = "way1", e_move_spd = 4}
activate(walk)
frames(20)
expect(near_to(slave, home.x - 10, home.y), "two pixels a frame")
activate(walk)
frames(20)
expect(near_to(slave, home.x - 10, home.y) and firings() == 0, "set off again, it stops")
activate(walk)
wait_until(function() return not walk.e_progress end, 300)
expect(near_to(slave, home.x + 100, home.y + 60) and firings() == 1, "at the end it fires")

-- So does one that ends too near a wall for whoever is moved.
local wall = create("obj_legacy_wall", home.x + 60, home.y + 100, {image_xscale = 4})
create("ent_node", home.x + 90, home.y + 96, {e_name = "wall"})
local moved = create("obj_abel", home.x + 20, home.y + 40)
local along = create("ent_movement", 0, 0, {e_slave = "", e_target = "fired", e_move_target = "wall", e_move_type = 1, e_move_spd = 4, e_sort_type = "obj_abel"})
moved.e_name, along.e_slave = "moved", "moved"
frames(2)
activate(along)
wait_until(function() return not along.e_progress end, 300)
expect(near_to(moved, home.x + 90, home.y + 84) and firings() == 1, "it fires beside it")
destroy(along) destroy(moved) destroy(wall)

-- A jump fires by itself.
slave.x, slave.y = 0, 0
walk.e_jump_target, walk.e_move_target = "way2", ""
activate(walk)
frames(2)
expect(slave.x == home.x + 100 and slave.y == home.y and firings() == 1 and not walk.e_progress, "at once")
destroy(walk)

-- Flights.
slave.x, slave.y = home.x, home.y
local flight = movement{e_move_type = 2, e_move_dir = 90, e_move_spd = 4, e_move_dist = 40}
activate(flight)
frames(10)
expect(near_to(slave, home.x, home.y - 20), "up")
global.game_freeze = true
frames(30)
expect(near_to(slave, home.x, home.y - 20), "a frozen game holds it")
global.game_freeze = false
frames(30)
expect(near_to(slave, home.x, home.y - 40) and slave.speed == 0 and firings() == 1, "as far as it may")
flight.e_move_dir, flight.e_move_dist = "!Player", -1
hall.stand_at(home.x + 60, home.y - 40)
activate(flight)
frames(10)
expect(near_to(slave, home.x + 20, home.y - 40), "after the player")
local second = create("ent_node", home.x, home.y, {e_name = "slave"})
activate(flight) activate(flight)
frames(3)
destroy(second)
frames(2)
expect(not flight.e_progress and firings() == 0, "who vanishes ends it without a word")

-- The player stays where a map puts them, however they are controlled, and so do monsters.
global.cheat_notarget = true
local up = create("ent_node", home.x, home.y - 160, {e_name = "up"})
for _, scheme in ipairs{0, 2} do
  global.config_controls = scheme
  for _, fields in ipairs{{e_jump_target = "up"}, {e_move_target = "up", e_move_spd = 4},
                          {e_move_type = 2, e_move_dir = 90, e_move_dist = 160, e_move_spd = 4}} do
    for _, kind in ipairs{"obj_Player", "obj_monster_wandering"} do
      hall.stand_at(home.x, home.y)
      local moved = kind == "obj_Player" and player or create(kind, home.x, home.y)
      if moved ~= player then hall.stand_at(home.x - 100, home.y) end
      frames(5)
      moved.e_name, fields.e_slave, fields.e_sort_type = "moved", "moved", kind
      activate(create("ent_movement", 0, 0, fields))
      frames(150)
      expect(near_to(moved, up.x, up.y), kind .. " is put " .. (fields.e_jump_target or fields.e_move_target or "on a flight") .. " and stays")
      if moved ~= player then destroy(moved) end
    end
  end
end

-- Nobody is crushed by the furniture that a map puts them into.
hall.stand_at(home.x, home.y)
create("obj_cyclerwall", home.x + 60, home.y - 30, {image_xscale = 3, image_yscale = 3})
local desk = create("ent_node", home.x + 84, home.y - 6, {e_name = "desk"})
local ways = {
  ent_spawner = {e_spawn = "obj_abel"},
  ent_multiprogrammer = {e_sort_type = "obj_NPC", e_prog_target = "guest", e_prog_parm = "x", e_prog_value = desk.x,
                         e_prog_target0 = "guest", e_prog_parm0 = "y", e_prog_value0 = desk.y},
  ent_movement = {e_sort_type = "obj_NPC", e_slave = "guest", e_jump_target = "desk"},
  ent_sequencer = {e_slave_npc = "guest", e_jump_npc = "desk"},
}
for type, fields in pairs(ways) do
  if type ~= "ent_spawner" then create("obj_abel", home.x, home.y + 60, {e_name = "guest"}) end
  frames(5)
  activate(create(type, desk.x, desk.y, fields))
  frames(5)
  local guest = first "obj_abel"
  expect(guest and near_to(guest, desk.x, desk.y + 28), type .. ": he stands before it")
  if guest then destroy(guest) end
end
