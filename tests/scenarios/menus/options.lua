-- The pages of the options: each press holds at once, and the file learns of it when the page is left.
local press = require "press"
local preferences = "config/nocthera_preferences.nconf"
local function kept(name)
  return tonumber(read(preferences):match(name .. '="?([%d.]+)'))
end
local function step(name, key_name, value, what)
  press(key_name)
  near(global[name], value, 1e-6, what or (name .. " after " .. key_name))
end

require("main_menu").open{display = {1920, 1080}, files = {[preferences] = "[Misc]\nFirst Game Run=0\n"}}
frames(3)
press("enter", "down", "down", "enter")

-- Language and GUI on the first page.
press("down", "down", "down")
step("config_language", "left", global.read_only_constants["LANGUAGE.COUNT"] - 1)
step("config_language", "right", 0)
frames(60)
step("config_language", "enter", 1)
expect(playing "snd_menu_switch" and not playing "snd_menu_select", "one sound at a time")
step("config_language", "left", 0)
press "down"
press "right"
expect(global.config_gui == false and kept "Show GUI" ~= 0, "not kept yet")
press "escape"
expect(kept "Show GUI" == 0, "kept when the page is left")
write(preferences, (read(preferences):gsub("Ignore Errors=1", "Ignore Errors=0")))

-- The game. Whoever touches the controls has not played on one scheme.
press("enter", "up", "up", "up", "up", "enter", "down")
expect(not global.achiev_stat_ctrlNotClassic, "nothing changed so far")
for _, value in ipairs{0, 1, 2} do step("config_controls", "right", value) end
expect(global.achiev_stat_ctrlNotClassic and global.achiev_stat_ctrlNotRPG, "several schemes")
press "down"
for _, value in ipairs{0, 7, 6, 5} do step("config_hud", "left", value) end
press("down", "down", "down", "down", "down", "down", "down")
step("config_gamepad_type", "left", 4)
press "escape"
expect(kept "HUD" == 5 and kept "Gamepad Type" == 4, "the game's settings are kept")
expect(kept "Ignore Errors" == 0, "and so is what the player has written into the file meanwhile")

-- The picture.
press("down", "enter")
for _, value in ipairs{3, 2, 1, 0, 24} do step("config_resolution", "left", value) end
step("config_resolution", "right", 0)
press("down", "down", "down", "down")
expect(global.config_windowed == false, "full screen at first")
press "right"
expect(global.config_windowed == true, "in a window")
press("down", "down")
step("config_gamespeed", "left", 0)
step("config_gamespeed", "left", 34)
step("config_gamespeed", "right", 0)
step("config_gamespeed", "right", 1)
press "escape"
expect(kept "Resolutuion" == 0 and kept "Windowed" == 1, "the picture's settings are kept")

-- The sound: steps of a tenth, and Enter silences or plays at full volume.
press("down", "enter")
step("config_sound", "enter", 1)
step("config_sound", "right", 1)
step("config_sound", "left", 0.9)
step("config_sound", "enter", 0)
step("config_sound", "left", 0)
expect(playing "snd_menu_copy", "a sample")
press("down", "down")
step("config_voice", "right", 0.6)
expect(playing "snd_menu_voice", "a sample of a voice")
press("down", "enter")
expect(kept "Voice Volume" == 0.6 and kept "Sound Volume" == 0, "the volumes are kept")

-- Whoever closes the window leaves the open page, too.
press("down", "right")
expect(kept "Language" == 0, "the page is still open")
stop()
expect(kept "Language" == 1, "the language is kept")

-- Where nothing can be written they hold until the program ends, and the player is told once.
require("main_menu").open{files = {config = "in the way"}}
frames(3)
press("enter", "down", "down", "enter", "down", "down", "down", "right", "escape")
go "rm_hall"
frames(5)
expect(global.config_language == 1 and #boxes() == 1, "the language stays as it was chosen")
require("main_menu").open()
expect(global.config_language == 0, "the next start knows nothing of it")
