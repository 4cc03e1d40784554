-- What happens in hell by itself: eight lights count down to a door, a martyr coughs, and friends come to the table.
local levels = require "levels"
local walker = require "walker"

local function stand(x, y)
  local player = first "obj_Player"
  player.x, player.y, player.xx, player.yy = x, y, x, y
end
local function colors()
  local yellow = 0
  for light = 1, 8 do
    if named("grf_pnd_l_1_" .. light).e_light_color == 65535 then yellow = yellow + 1 end
  end
  return yellow
end

start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 900)
global.cheat_notarget, global.config_controls = true, 2

for _, mode in ipairs{"story", "arcade"} do
  global.gamemode_arcade, global.sequence_enabled = mode == "arcade", false
  global.player_sanity = 100
  go "rm_level_pandemonium"
  frames(3)
  expect(global.sequence_enabled == (mode == "story"), "the entrance is a scene of the story only")
  if mode == "story" then
    wait_until(function() return global.player_sanity <= 2 end, 600)
    expect(global.player_sanity > 0, "the scare leaves a bit of the mind")
  end
  levels.sit_through_the_scene()

  -- The tear: the lights turn yellow one by one, then the door opens and can be used again.
  stand(168, 1800)
  local began = global.stats_time
  wait_until(function() return named "grf_pnd_l_1_1" and colors() == 1 end, 120)
  expect(named("shortcut_door").e_usedistance == -1, "the door is locked meanwhile")
  stand(168, 1500)
  wait_until(function() return colors() == 8 end, 400)
  local took = global.stats_time - began
  near(took, 160, 10, "units until the last light has turned")
  wait_until(function() return named("shortcut_door").e_door_open end, 120)
  expect(not global.sequence_enabled, "the view has come back from that door")

  -- The martyr coughs twice, and that was all.
  stand(560, 1500)
  wait_until(function() return first "obj_blood_splash" end, 60)
  wait_until(function() return not named "grf_pnd_sp_2_1_blood_spit" end, 120)

  -- The great secret is found with what lies there, not by standing there.
  local secrets = global.stats_secrets
  stand(1512, 1100)
  frames(30)
  local pickup = first "obj_item_megahealth"
  if pickup then stand(pickup.x, pickup.y) end
  frames(30)
  expect(global.stats_secrets == secrets + 1, "one secret in the right eye: " .. global.stats_secrets - secrets)
end

-- The friends weep and do nothing. Whoever kills all three will hear of it.
global.gamemode_arcade, global.storage00 = false, 0
go "rm_level_pandemonium"
frames(60)
levels.sit_through_the_scene()
global.inventory_melee, global.mod_melee_knife, global.current_spell = true, true, 0
global.inventory_sorcery, global.inventory_teleport, global.flashlight = 3, true, true
stand(888, 700)
walker.to{x = 888, y = 640}
frames(60)
expect(count "obj_monster_exhausted_claudia" == 1 and playing "music_friendsMonsters", "they have come")
levels.sit_through_the_scene()
expect(global.inventory_sorcery == 0 and global.inventory_teleport ~= true, "sorcery and teleport are gone for good")
wait_until(function() return playing "music_organ_a" end, 90)
expect(global.flashlight, "she has light again, and hears where the way goes on")
for _, name in ipairs{"claudia", "dismas", "gestas"} do walker.kill("obj_monster_exhausted_" .. name) end
frames(10)
expect(global.storage00 == 1, "all three are dead, and it is remembered")
expect(not playing "music_friendsMonsters", "their music has ended with them")
expect(#boxes() == 0, "no message box")

-- In the arcade the lift that leads to itself goes all the way up with the last key: into the next lap.
global.gamemode_arcade, global.sequence_enabled = true, false
go "rm_level_pandemonium"
frames(20)
stand(1024, 850)
frames(40)
expect(count "obj_deathrunTrigger" == 0, "it doesn't go yet")
for _, entity in ipairs(all "ent_spawner") do
  if entity.e_name == "CopperTaken" then activate(entity) end
end
local laps = global.gamemode_deathrun
stand(1024, 806)
wait_until(function() return first "obj_level_end" end, 300)
expect(global.gamemode_deathrun == laps + 1 and global.level_next == "rm_level_intro", "another lap begins")
