-- Lights of a map pulse, turn and follow; pictures throw shadows in them.
local player = require("hall").open()
global.cheat_notarget = true
local x, y = player.x, player.y

local function light(fields)
  local one = create("ent_light", x + 60, y, fields)
  activate(one)
  return one
end

-- It pulses and turns, also in a frozen game.
local lamp = light{e_light_pulse = 0.05, e_light_minAlpha = 0.2, e_light_rot = 6}
global.game_freeze = true
frames(16)
near(lamp.e_light_alpha, 0.2, 0.01, "dark after 16 steps")
expect(lamp.e_light_angle == 48, "and a bit turned")
frames(16)
near(lamp.e_light_alpha, 1, 0.01, "bright after as many")
frames(90)
expect(lamp.e_light_angle < 50, "it begins anew after a whole turn")
global.game_freeze = false
destroy(lamp)

-- It follows somebody, and goes out when they have gone, for good.
local follower = light{e_follow_monst = "friend"}
frames(1)
expect(not follower.e_activated, "nobody to follow")
local friend = create("obj_monster_wandering", x + 100, y, {e_name = "friend"})
frames(2)
expect(not follower.e_activated, "who comes later isn't noticed")
activate(follower)
frames(1)
expect(follower.e_activated and follower.x == friend.x, "until it is set off again")
destroy(friend)
create("obj_monster_wandering", x + 100, y, {e_name = "friend"})
frames(2)
expect(follower.e_activated, "there is another of the name")
for _, monster in ipairs(all "obj_monster_wandering") do destroy(monster) end
frames(2)
create("obj_monster_wandering", x + 100, y, {e_name = "friend"})
frames(2)
expect(not follower.e_activated, "once lost, it stays off")
destroy(follower)

for _, monster in ipairs(all "obj_monster_wandering") do destroy(monster) end

-- People have a property of their own, for an entity may bear the same name.
local abel = create("obj_abel", x + 100, y, {e_name = "friend"})
create("ent_node", x - 100, y, {e_name = "friend"})
local with_abel, with_node = light{e_follow_npc = "friend"}, light{e_follow = "friend"}
frames(1)
expect(with_abel.x == abel.x and with_node.x == x - 100, "each goes with whom it means")
destroy(with_abel)
destroy(with_node)
destroy(abel)

local torch = light{e_follow = "!Player"}
key.hold "d"
frames(60)
key.release "d"
frames(2)
expect(player.x > x + 50 and torch.x == player.x, "it is with the player")

-- The wall of a picture stays where it is hidden.
local picture = create("ent_decor", x - 80, y, {e_sprite = "spr_AbelDeath", e_solid_type = 1, e_sprite_frames = 4, e_activated = true})
frames(5)
expect(count "obj_cyclerwall" == 1 and picture.e_sprite_image > 0, "it is solid, and moves")
activate(picture)
frames(2)
expect(count "obj_cyclerwall" == 1, "also while it hides")
destroy(picture)
expect(count "obj_cyclerwall" == 0, "a wall goes with its owner")

-- A wheel spins, stops and fires each time; one that isn't worked from elsewhere is turned by hand.
create("ent_counter", 0, 0, {e_name = "turned", e_counter = 1000})
player.x, player.xx = x, x
local wheel = create("ent_rotating", x + 20, y, {e_sprite = "spr_abel_dance", e_sprite_angle = 359, e_rot_speed = 12, e_target = "turned"})
key.press "enter"
frames(2)
expect(not wheel.e_activated, "not by hand")
wheel.e_toggle = false
key.press "enter"
frames(1)
expect(wheel.e_activated and named("turned").e_term_counter == 1, "set spinning")
frames(59)
expect(wheel.e_sprite_angle == 353, "a turn in a second, and within a circle")
activate(wheel)
frames(10)
expect(wheel.e_sprite_angle == 353 and named("turned").e_term_counter == 2, "it stands")
wheel.e_rot_speed = -12
activate(wheel)
frames(60)
expect(wheel.e_sprite_angle == 353, "the other way round")
