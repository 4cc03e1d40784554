-- An arcade run from the menu to the figures at its end and back.
require("main_menu").open()
frames(3)
for _, name in ipairs{"enter", "up", "enter", "enter"} do
  key.press(name)
  frames(2)
end
wait_until(function() return room() == "rm_level_intro" end, 40)
expect(global.gamemode_arcade, "an arcade run")

frames(5)
local track = first("obj_scriptedSequence").arcade_track
expect(track[1] == "music_arc6_intro" and playing(track[1]), "the wood has its own music: " .. track[1])

-- The hole ends the run with its own piece; three seconds of static, then the figures.
global.stats_kills_total, global.stats_kills_total_goal = 50, 60
global.stats_soulsave_total, global.stats_soulkill_total = 30, 10
global.stats_hours_total, global.stats_minutes_total, global.stats_seconds_total = 1, 2, 3
global.arcade_score, global.gamemode_deathrun, global.gamemode_randomrun = 12345, 2, true
local player = first "obj_Player"
create("obj_arcadeVoid", player.x, player.y)
frames(3)
expect(playing(track[10]) and not playing(track[1]), "the end of the music")
frames(30)
screenshot("finish.png")
wait_until(function() return room() == "rm_menu_totalstats" end, 200)
expect(playing "music_arcadeTheme", "the arcade's theme")
frames(60)
screenshot("opening.png")
frames(200)
screenshot("figures.png")
key.press "enter"
frames(1)
expect(not playing "music_arcadeTheme" and playing "sound_FX_finalhit", "a last blow")
local closed = wait_until(function() return room() == "rm_menu_main" end, 150)
near(closed, 100, 3, "frames to the main menu")

-- The figures of a custom map stand above its name; a story ends without the arcade's pictures.
global.gamemode_arcade, global.gamemode_custommap, global.level_lantern = true, true, true
write("maps/!hidden_Crypt.v2.tmj", "{}")
global.custommap_name = "maps/!hidden_Crypt.v2.tmj"
go "rm_menu_totalstats"
frames(220)
screenshot("custom_map.png")

-- Only who reaches the end of the story without cheats earns what they did without.
local function end_story(settings)
  require("main_menu").open{files = {["config/nocthera_preferences.nconf"] = "[Game Settings]\nControl=1\n"}}
  for name, value in pairs(settings) do global[name] = value end
  go "rm_menu_totalstats"
  frames(220)
end
end_story{achiev_stat_ending = true, achiev_stat_Murderer = true, achiev_stat_Magic = true, mod_melee_wrench = true}
screenshot("story.png")
expect(playing "music_theend", "the story's last music")
for name, earned in pairs{THEEND = 1, WRENCH = 1, CTRLRPG = 1, NOSAVE = 1, PACIFIST = 0, MAGIC = 0, CTRLCLASSIC = 0,
                          TELEPORTIST = 0, LANTERNINVASION = 0} do
  expect(service("ACHIEVEMENT_" .. name) == earned, name)
end
key.press "escape"
wait_until(function() return room() == "rm_menu_rip" end, 150)
for _, reason in ipairs{"achiev_stat_Cheated", "gamemode_custommap"} do
  end_story{achiev_stat_ending = true, [reason] = true}
  expect(service "ACHIEVEMENT_THEEND" == 0, "nothing is earned with " .. reason)
end
