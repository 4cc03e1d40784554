-- Friends see what the player is doing.
start { args = { "-nologo" } }
wait_until(function() return room() == "rm_menu_main" end, 300)
expect(global.steam_presence == "#Status_AtMainMenu", "the main menu")
go "rm_level_organ"
expect(global.steam_presence == "#Status_AtOrganStory", "a level of the story")
global.gamemode_arcade, global.gamemode_deathrun = true, 2
go "rm_level_mansion"
go "rm_level_organ"
expect(global.steam_presence == "#Status_AtOrganArcade", "the same level in the arcade")
expect(log():find("GameModeDeathrun", 1, true), "a deathrun")
