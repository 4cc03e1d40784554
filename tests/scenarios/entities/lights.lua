-- Lights of a map pulse, turn and follow; pictures throw shadows in them.
start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 600)
global.cheat_notarget = true
go "rm_entitytest"
frames(30)
global.level_lightmap, global.flashlight = 0, false
local player = first "obj_Player"
local x, y = player.x, player.y

local function brightness()
  local red, green, blue = pixel(player.x - global.camera_x - 30, player.y + 10 - global.camera_y)
  return red + green + blue
end
local function light(fields)
  local one = create("ent_light", x + 60, y, fields)
  activate(one)
  return one
end

-- It pulses by steps and turns by time, also in a frozen game.
local lamp = light{e_light_pulse = 0.05, e_light_minAlpha = 0.2, e_light_rot = 6}
global.game_freeze = true
frames(16)
near(lamp.e_light_alpha, 0.2, 0.01, "dark after 16 steps")
expect(lamp.e_light_angle == 48, "and a bit turned")
frames(18)
near(lamp.e_light_alpha, 1, 0.06, "bright after as many")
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

-- Through a dark hall.
for _, monster in ipairs(all "obj_monster_wandering") do destroy(monster) end
local torch = light{e_follow = "!Player", e_light_color = 0x60a0ff, e_glare = true}
key.hold "d"
frames(60)
key.release "d"
frames(30)
expect(torch.x == player.x, "it is with the player")
screenshot "dark hall.png"
local lit = brightness()
expect(lit > 20, "there is light round the player")

-- Where the lantern is about, only a light that may shines.
global.level_lantern = true
frames(2)
expect(brightness() < lit / 4, "dark")
torch.e_light_lant = true
frames(2)
expect(brightness() > lit / 2, "it may")
screenshot "lantern.png"
global.level_lantern = false

-- A picture beside a light throws a shadow, of its own shape or from its feet. Its wall stays where it is hidden.
destroy(torch)
player.x, player.xx = x, x
global.config_shadows = 1
local lamps = light{e_light_sizeX = 2, e_light_sizeY = 2}
local pictures = {}
for i, from_feet in ipairs{false, true} do
  pictures[i] = create("ent_decor", x + 20 + 60 * i, y + 30, {e_sprite = "spr_AbelDeath", e_shadow = true, e_shadow_bot = from_feet, e_solid_type = 1,
    e_sprite_frames = 4, e_activated = true})
end
frames(60)
screenshot "shadows.png"
expect(count "obj_cyclerwall" == 2, "they are solid")
expect(pictures[1].e_sprite_image > 0, "and move")
activate(pictures[1])
frames(2)
expect(count "obj_cyclerwall" == 2, "also when they hide")
screenshot "one is hidden.png"
destroy(pictures[1])
expect(count "obj_cyclerwall" == 1, "a wall goes with its owner")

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
screenshot "wheel.png"
