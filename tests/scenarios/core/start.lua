-- The first start leads to the language screen, every later one to the warning.
local preferences = "config/nocthera_preferences.nconf"

start{}
expect(room() == "rm_loading", "it begins in the loading room")
wait_until(function() return room() ~= "rm_loading" end, 600)
expect(room() == "rm_langmenu", "the first start asks for the language")

local keys, values = 0, {}
for key, value in read(preferences):gmatch("([^\n=]+)=([^\n]*)") do
  keys = keys + 1
  values[key] = value
end
expect(keys >= 36, "the file holds every preference, not " .. keys)
expect(values["Glare"] == "0" and values["Shadows"] == "3" and values["Camera Linear Move"] == "1", "first-run graphics")
expect(not values["First Game Run"], "only the language screen ends the first run")

-- What isn't saved is gone with the room.
global.config_hud = 5
go "rm_menu_main"
expect(global.config_hud == 1, "an unsaved preference has its stored value again")

start{files = {[preferences] = "[Misc]\nFirst Game Run=0\n[Game Settings]\nLanguage=11\n[Mine]\nkey=\"kept\"\n"}}
expect(global.config_language == 0, "an unknown language reads as English")
wait_until(function() return room() ~= "rm_loading" end, 600)
expect(room() == "rm_disclaimer", "a later start shows the warning")

start{args = {"-nologo"}}
wait_until(function() return room() ~= "rm_loading" end, 600)
expect(room() == "rm_menu_main", "the command line overrules the first run")
global.config_shadows = 1
console "config save"
require("main_menu").open{keep = true}
expect(global.config_shadows == 1, "and the next first run leaves the player's choice alone")

-- The new core's test room overrules all but the command line. There the view is lower.
start{files = {[preferences] = "[Misc]\nNew Core Test=\"1\"\n"}}
wait_until(function() return room() ~= "rm_loading" end, 600)
frames(3)
expect(room() == "rm_newcore_test" and global.camera_w == 320 and global.camera_h == 180, "the new core")
