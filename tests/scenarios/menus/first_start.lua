-- From the first start to the main menu: language, warning, logo.
local preferences = "config/nocthera_preferences.nconf"
local function preference(key) return (read(preferences):match(key .. "=([^\r\n]*)")) end
local function reach(name, frames) return wait_until(function() return room() == name end, frames) end

start{}
reach("rm_langmenu", 900)
frames()
expect(global.config_language == 0, "English without a word from the service")
local norwegian = first "obj_button_language_no"
mouse.move(norwegian.x + 10, norwegian.y + 10)
frames()
mouse.press "left"
frames()
expect(global.config_language == 10 and preference "Language" == "10", "a flag counts at once")
expect(room() == "rm_langmenu" and not preference "First Game Run", "and is yet to be confirmed")
key.press "enter"
reach("rm_disclaimer", 2)
expect(preference "First Game Run" == "0", "confirmed")

-- Untouched, the warning waits for its music and the logo for nobody.
expect(reach("rm_menu_logo", 1500) > 15 * 30, "the warning can be read")
expect(global.game_outside_frame and playing "sound_FX_logo", "the logo fills the window")
near(reach("rm_menu_main", 1000) / 60, 15.1, 0.1, "seconds of the logo")
expect(not global.game_outside_frame, "the frame is back")

-- The next start knows the language. Who is in a hurry presses once, or twice.
start{keep = true}
wait_until(function() return room() ~= "rm_loading" end, 900)
expect(room() == "rm_disclaimer" and global.config_language == 10, "the warning comes first now")
frames(150)
key.press "space"
near(reach("rm_menu_logo", 100) / 60, 1.2, 0.1, "seconds after one press")
expect(not playing "music_disclaimer", "the warning is silent")
go "rm_disclaimer"
frames(30)
mouse.press "right"
frames(5)
mouse.press "left"
reach("rm_menu_logo", 2)
key.press "escape"
reach("rm_menu_main", 2)
expect(not playing "sound_FX_logo", "the logo can be skipped")

-- The menu's flag leads back to the languages, without a choice made for the player.
frames()
local flag = first "obj_langbutton_menu"
expect(flag.sprite_index == "spr_flagNO", "the menu shows the language")
mouse.move(flag.x + 5, flag.y + 5)
mouse.press "left"
reach("rm_langmenu", 3)
expect(global.config_language == 10, "the language stays chosen")

-- A pad moves the mark at once, but saves only what it confirms.
start{}
reach("rm_langmenu", 900)
pad.connect(0, "Xbox Controller")
frames(2)
pad.press(0, "left")
frames()
local last = global.read_only_constants["LANGUAGE.COUNT"] - 1
expect(global.config_language == last and preference "Language" == "0", "left of English is the last, not saved yet")
pad.press(0, "face1")
reach("rm_disclaimer", 3)
expect(preference "Language" == tostring(last) and preference "First Game Run" == "0", "confirmed with the pad")
pad.press(0, "face1")
frames(2)
pad.press(0, "start")
reach("rm_menu_logo", 3)
pad.press(0, "face2")
reach("rm_menu_main", 3)
pad.press(0, "start")
frames(2)
pad.press(0, "face1")
frames(2)
pad.press(0, "face1")
reach("rm_level_intro", 40)
expect(global.difficulty == 1, "a pad leads all the way into a game")
