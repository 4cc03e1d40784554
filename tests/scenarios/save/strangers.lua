-- A saved game may come from a stranger. It doesn't strand the program.
local tiled = require "tiled"
local press = require "press"
local function save(stats) return "[" .. tiled.json(stats) .. ", {\"a\": 1}]\0" end
start{args = {"-nologo"}, files = {
  ["save/nocthera_progress1.nsave"] = save{gamemode_custommap = true, room = "rm_custommap",
                                           custommap_name = "/etc/none.tmj", custommap_folder = "/etc/"},
  ["save/nocthera_progress2.nsave"] = save{gamemode_custommap = false, room = "rm_loading"},
  ["save/nocthera_progress3.nsave"] = save{gamemode_custommap = false, room = "rm_menu_workshop"}}}
wait_until(function() return room() == "rm_menu_main" end, 900)
frames(10)
press("enter", "down", "enter", "down")
for message = 1, 2 do
  press("enter", "down")
  expect(#boxes() == message and boxes()[message] == "Your save file is broken or outdated.", "one message")
  expect(room() == "rm_menu_main" and playing "music_specialTamsel", "the menu stays, and its music plays on")
end
press("up", "up", "up", "enter")
expect(#boxes() == 4 and boxes()[4] == "Map '/etc/none.tmj' not found!", "there is no such map")
