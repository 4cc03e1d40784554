-- Files that are no saved game, or only half of one.
local cut_off = '[{"gamemode_custommap": false, "room": "rm_level_cave"}, {}]\0'
local press = require "press"
start{args = {"-nologo"}, files = {
  ["save/nocthera_progress1.nsave"] = "\1\2 noise",
  ["save/nocthera_progress2.nsave"] = "{}\0",
  ["save/nocthera_progress3.nsave"] = "[1, {}]\0",
  ["save/nocthera_progress4.nsave"] = '[{"room": "rm_level_cave"}]\0',
  ["save/nocthera_progress5.nsave"] = '[{"room": "nowhere"}, {}]\0',
  ["save/nocthera_progress6.nsave"] = cut_off,
}}
wait_until(function() return room() == "rm_menu_main" end, 900)
frames(10)

-- Nothing changes for a file that is none.
press("enter", "down", "enter")
local messages = {"Your save file is broken or outdated.", "Your save file is broken or outdated.",
                  "Error! stat_data is not a struct!", "Error! level_data is not a struct!",
                  "Your save file is broken or outdated."}
for slot, message in ipairs(messages) do
  press("enter", "down")
  expect(#boxes() == slot and boxes()[slot] == message, "slot " .. slot .. ": " .. tostring(boxes()[slot]))
end
expect(room() == "rm_menu_main" and playing "music_specialTamsel", "the menu stays, and its music plays on")
expect(service "STAT_LOADS" == 0, "it was no load")

-- A save whose level is lost keeps what the player owns, and the level begins anew.
key.press "enter"
wait_until(function() return room() == "rm_level_cave" end, 10)
frames(5)
expect(#boxes() == 6 and boxes()[6] == "Your save file is broken or outdated.\n" ..
       "We'll keep your inventory but the current level will be restarted.", "one message: " .. tostring(boxes()[6]))
expect(room() == "rm_level_cave" and global.stats_time < 5 and not global.game_loading_progress, "the level begins")
expect(not exists "save/nocthera_auto.nsave", "without an autosave")
expect(global.game_last_save_file == "save/nocthera_progress6.nsave", "and a death leads back to it, not to another game")
