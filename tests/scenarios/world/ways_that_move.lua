-- Belts, portals and stairs.
local hall = require "hall"
local player = hall.open{seed = 5}

-- A belt toward a wall
local belt = create("obj_trigger_push", 300, 280, {image_xscale = 16, image_yscale = 8})
create("obj_legacy_wall", 500, 240, {image_xscale = 4, image_yscale = 16})
hall.stand_at(320, 300)
local monster = create("obj_monster_exhausted_claudia", 320, 340)
local thing = create("obj_key_brass", 320, 390)
frames(1)
local from = player.x
frames(60)
expect(math.abs(player.x - from - 30) < 1.5, "a belt carries the player thirty pixels a second")
expect(player.xx == player.x, "who doesn't walk back")
frames(900)
expect(player.x > 485 and player.x <= 494, "and stops before the wall")
expect(monster.x > 470 and monster.x <= 494, "so does a monster")
expect(thing.x > 490.9 and thing.x <= 492, "and a key, eight pixels and a step away")
belt.push_direction = 2
frames(60)
expect(math.abs(thing.x - 462) < 2, "a map may turn it round")

-- A portal
player = hall.enter()
global.cheat_notarget = false
local entrance = create("obj_portalIn", 300, 300, {e_target = "there"})
local exit = create("obj_portalOut", 600, 300, {e_name = "there"})
hall.stand_at(300, 295)
frames(2)
expect(player.x == exit.x and player.y == exit.y, "a portal leads to its exit")
expect(entrance.e_target == "there", "for everybody")
local hunter = create("obj_monster_horror", 250, 295)
hall.stand_at(300, 330)
hunter.on_alert = true
frames(20)
hall.stand_at(640, 300)
hunter.x, hunter.y = 300, 296
frames(3)
expect(hunter.x > 550, "a monster comes through, too")
frames(30)
expect(hunter.on_alert, "and goes on hunting")
destroy(exit)
destroy(hunter)
hall.stand_at(300, 295)
frames(2)
expect(entrance.e_target == "" and player.x == 300 and player.y == 300, "without an exit it leads nowhere, once")

-- A rail that ends ten pixels further down
local function walk_against_the_rail(stairs)
  player = hall.enter()
  create("obj_legacy_halfwall", 400, 200, {image_xscale = 1, image_yscale = 7})
  if stairs then create("obj_dev_stair", 360, 280, {image_xscale = 3, image_yscale = 6}) end
  hall.stand_at(380, 302)
  key.hold "d"
  frames(60)
  key.release "d"
  return player.x > 420
end
expect(not walk_against_the_rail(false), "a rail stops who walks against it")
expect(walk_against_the_rail(true), "but not on a stair")
