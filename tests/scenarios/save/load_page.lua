-- The page of the saved games: what it lists, and how a game is deleted.
local games = require "saved_games"
local press = require "press"
local slot = games.file
start{args = {"-nologo"}, files = {
  [slot(2)] = "[]\0", [slot(5)] = "[]\0", [slot(6)] = "[]\0", ["save/nocthera_auto.nsave"] = "[]\0",
}}
wait_until(function() return room() == "rm_menu_main" end, 900)
frames(10)

-- Two presses delete, on the same row only.
press("enter", "down", "enter", "down", "down", "delete")
press("down", "down", "down", "delete")
expect(exists(slot(2)) and exists(slot(5)), "one press on each of two rows deletes neither")
press "delete"
expect(exists(slot(2)) and not exists(slot(5)) and playing "snd_menu_erase", "a second press deletes that one")
expect(log():find("Save file deleted: nocthera_progress5", 1, true), "and says so")
press "delete"
expect(playing "snd_menu_error", "there is nothing left to delete")

-- The confirmation doesn't last.
press("down", "delete")
frames(120)
press "delete"
expect(exists(slot(6)), "the second press came too late")

-- Without an autosave the rows move up: the first is now the first slot.
press("up", "up", "up", "up", "up", "up", "delete", "delete")
expect(not exists "save/nocthera_auto.nsave", "the autosave is gone")
press("down", "delete", "delete")
expect(not exists(slot(2)), "the second row is the second slot")

-- A file that can't be deleted is still there, and nobody says otherwise.
write(slot(2) .. "/in_the_way", "")
press("delete", "delete")
expect(exists(slot(2) .. "/in_the_way") and playing "snd_menu_error", "a folder in its place stays")
press("up", "up", "delete")
frames(2)
expect(playing "snd_menu_back", "Delete on the last row leads back")
