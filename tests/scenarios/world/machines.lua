-- Machines, and a party.
local hall = require "hall"
local player = hall.open{seed = 5}
hall.stand_at(400, 300)

local fan = create("obj_propeller_01", 450, 300)
local gear = create("obj_gear", 350, 300, {gear_speed = 0})
frames(5)
expect(playing "sound_FX_fanStart" and playing "sound_FX_steammotor", "a fan starts, and even a gear that stands hums")
fan.fan_enabled = false
frames(66)
local angle = fan.image_angle
frames(10)
expect(fan.fan_speed == 0 and fan.image_angle == angle and gear.image_angle == 0, "switched off, a fan stands after 32 units")
create("obj_null", 400, 300)
frames(1)
expect(count "obj_null" == 0, "nothing is nothing")

create("obj_piston_04", player.x - 340, player.y)
frames(5)
expect(count "obj_piston_04" == 1, "an engine works on while one stands by its piston, far from its wheel")

-- The party
local level_music = global.level_music_current
pad.connect(0, "USB Joystick")
local rave = create("obj_rave", 400, 320)
frames(2)
expect(count "obj_light_big" >= 1, "a hidden party is lit by a lamp")
key.press "enter"
frames(3)
expect(rave.rave and player.dance and playing "music_rave" and global.sequence_enabled, "whoever uses it dances")
pad.press(0, "face1")
frames(2)
expect(rave.rave, "for three seconds at least")
frames(240)
pad.press(0, "face1")
frames(2)
expect(not rave.rave and not player.dance and not playing "music_rave" and not global.sequence_enabled,
  "a button of the pad ends it")
key.press "enter"
frames(10)
expect(rave.rave, "it can begin again")
console "destroy obj_rave"
frames(2)
destroy(rave)
frames(2)
expect(not player.dance and not playing "music_rave" and not global.sequence_enabled, "removed in the middle of it, it lets go")
expect(count "obj_light_custom" == 0 and global.level_music_current == level_music, "and leaves all as it was")
