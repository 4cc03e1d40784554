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

-- Whoever goes back from there to a saved story isn't seen in a deathrun.
global.gamemode_arcade, global.gamemode_deathrun = false, 0
go "rm_level_mansion"
frames(5)
console "save"
wait_until(function() return not global.game_save_block end, 100)
global.gamemode_arcade, global.gamemode_deathrun = true, 2
go "rm_level_organ"
frames(5)
console "load"
wait_until(function() return room() == "rm_level_mansion" end, 30)
frames(3)
expect(log():match ".*gamemode = (%a+)" == "GameModeStory", "the saved game's mode")
