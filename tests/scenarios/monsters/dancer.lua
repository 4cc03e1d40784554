-- Whoever joins the dancing Abel has a party, which ends with any button; and nobody stays locked in it.
require("main_menu").open()
pad.connect(0, "USB Joystick")
local function enter()
  go("rm_hall")
  frames(5)
  local player = first "obj_Player"
  return player, create("obj_abel_dance", player.x + 40, player.y)
end
local player, dancer = enter()
local lights = count "obj_light_big"
frames(2)

local function join()
  key.press "enter"
  frames(3)
end
join()
expect(playing "music_rave" and global.sequence_enabled and player.dance, "the party runs")
expect(count "obj_light_custom" == 2 and count "obj_light_big" == lights - 1, "in two lights")
pad.press(0, "face2")
frames(60)
expect(playing "music_rave", "it can't be left at once")
frames(150)
screenshot "party.png"
pad.press(0, "face2")
frames(2)
expect(not playing "music_rave" and not global.sequence_enabled and not player.dance, "a button of the pad ends it")
expect(count "obj_light_custom" == 0 and count "obj_light_big" == lights, "the lamp is lit again")

-- The level's end ends it too, and so does a shot at the dancer.
join()
expect(global.sequence_enabled, "he goes on dancing")
go("rm_menu_main")
frames(5)
expect(not global.sequence_enabled and not playing "music_rave", "the player can leave")
player, dancer = enter()
join()
create("obj_fireball", dancer.x, dancer.y, {dmg = 1})
frames(3)
expect(count "obj_abel_dance" == 0 and first "obj_corpse".sprite_index == "spr_AbelDeath", "he is dead")
expect(not global.sequence_enabled and global.stats_kills == 0 and global.stats_unforgiven_kills == 0, "and nobody counts it")

-- Who walks into him tears him apart.
player, dancer = enter()
frames(2)
player.x = dancer.x - 4
frames(3)
expect(count "obj_abel_dance" == 0 and first "obj_corpse".sprite_index == "spr_fleshGore", "torn apart")
