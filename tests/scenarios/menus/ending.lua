-- The end of the story: the last morning, its film, the title, the credits, the figures, and the menu.
require("main_menu").open()
global.flashlight = true  -- nobody saw it by day
go "rm_level_outro"
frames(90)
local player, director = first "obj_Player", first "obj_scriptedSequence"
expect(player.seat and not global.gui_hud and not global.flashlight, "the player sits in the snow")
screenshot("morning.png")
key.press "escape"
frames(3)
expect(not global.game_freeze, "nothing interrupts it")
frames(200)
screenshot("film.png")
wait_until(function() return director.scene[1] == 2 end, 600)
expect(playing "music_theme", "the theme")
frames(60)
screenshot("title.png")
key.press "enter"
wait_until(function() return room() == "rm_credits" end, 5)

frames(600)
expect(playing "music_credits", "the first piece")
screenshot("credits.png")
key.press "escape"
local left = wait_until(function() return room() == "rm_menu_totalstats" end, 400)
near(left, 281, 5, "frames to the figures")
expect(service "ACHIEVEMENT_THEEND" == 1, "the end was reached")
key.press "escape"
wait_until(function() return room() == "rm_menu_main" end, 400)

-- Nothing interrupts it after a load either.
go "rm_level_outro"
frames(5)
console "save"
wait_until(function() return not global.game_save_block end, 100)
console "load"
frames(5)
key.press "escape"
frames(3)
expect(global.sequence_enabled and not global.game_freeze, "the film goes on")

-- An arcade run that strays here sees nothing of it.
global.gamemode_arcade = true
go "rm_level_outro"
frames(30)
expect(not first("obj_Player").seat and global.gui_hud, "no cinematic in the arcade")
