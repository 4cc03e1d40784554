-- Props in a saved game: a dead frog stays dead, and whatever else was broken is broken.
local games = require "saved_games"
require("main_menu").open{seed = 3}
global.config_controls = 2
go("rm_hall")
frames(10)
local player = first("obj_Player")
player.x, player.y, player.xx, player.yy = 400, 460, 400, 460

local function shoot(thing)
  create("obj_fireball", thing.x, thing.y + 40, {direction = 90})
  frames(30)
end
local frog, wood = create("obj_interact_frog", 300, 300), create("obj_interact_wood", 400, 300)
local barrel = create("obj_interact_explosives", 600, 300)
frames(2)
shoot(frog)
expect(count("obj_interact_frog") == 0 and count("ent_interact") == 1, "a frog dies and is to be seen")
expect(service("ACHIEVEMENT_FROG") == 1, "which is held against the player")
for _ = 1, 5 do shoot(wood) end
shoot(barrel)
expect(barrel.blown and wood.image_index == 5, "a barrel is blown, a barricade broken")

games.save(1)
games.load(1)
frames(10)
expect(count("obj_interact_frog") == 0 and count("ent_interact") == 1, "the frog is still dead")
expect(first("obj_interact_explosives").blown and count "obj_explosion" == 0, "the barrel has gone off")
expect(first("obj_interact_wood").image_index == 5, "and the barricade lies in pieces")
player = first("obj_Player")
player.x, player.y, player.xx, player.yy = 400, 340, 400, 340
key.hold "w"
frames(120)
key.release "w"
expect(player.y < 300, "which block no way")

-- The devil box holds the player for its last second. Saves don't.
local hearth = create("obj_interact_fireplace", 400, 200, {fireplace_activated = true})
global.gamemode_arcade = true
local box = create("obj_illusionary_devilbox", 400, 380, {next_level = "rm_hall"})
player.x, player.y, player.xx, player.yy = 400, 400, 400, 400
frames(5)
expect(playing "sound_FX_fire", "a hearth burns")
key.press "enter"
frames(2)
expect(box.used and global.sequence_enabled, "whoever uses the box is held")
expect(not first("obj_light_huge").visible, "in the glare of a lamp that nobody sees")
expect(not hearth.fireplace_activated and hearth.image_index == 0 and not playing "sound_FX_fire", "the hearth is cold")
expect(json(games.save(2))[1].sequence_enabled ~= true, "a game saved now doesn't hold the player")

go("rm_hall")
frames(10)
games.load(2)
frames(10)
player = first("obj_Player")
local from = player.y
key.hold "s"
frames(30)
key.release "s"
expect(player.y > from + 10, "and whoever loads it can walk")
