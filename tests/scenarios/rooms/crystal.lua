-- The lake of crystals: its dark takes the flashlight's beam, and nobody is left behind on the wrong shore.
local levels = require "levels"
local walker = require "walker"
local way = require "way"
require("main_menu").open()
global.cheat_notarget, global.cheat_godmode = true, true
go "rm_level_crystal"
frames(40)
local function stage() return first("obj_scriptedSequence").scene[1] end
local function stand_at(x, y)
  local player = first "obj_Player"
  player.x, player.y, player.xx, player.yy = x, y, x, y
  frames(2)
end

global.flashlight = true
expect(stage() == 0, "it is day enough at the lake")
stand_at(1744, 552)
frames(200)
expect(stage() == 2 and global.flashlight, "past the brass gate the flashlight is on and lights nothing")
local copper = way.place_of "obj_key_copper"
stand_at(copper.x, copper.y)
frames(10)
walker.take()
expect(global.inventory_key_copper, "she has the copper key")
frames(20)
expect(stage() == 4, "the copper key is hers: " .. stage())
frames(200)
expect(stage() == 6 and global.flashlight, "and there is light again")
stand_at(1744, 552)
frames(200)
expect(stage() == 6, "also for whoever goes back through the brass gate")

-- The causeway's gate may be shut again; the last door stays open.
local gate
for _, door in ipairs(all "ent_door") do if door.e_target == "CausewayOpens" then gate = door end end
stand_at(gate.x, gate.y + 29)
for _ = 1, 3 do
  key.press "enter"
  frames(100)
end
expect(gate.e_door_open, "she opens the gate, shuts it, and opens it again")
expect(levels.is_open "Moonlight", "the way into the moonlight is open")

-- Whoever flies past the door that is barred from the inside comes into the same dark, and out of it.
go "rm_level_crystal"
frames(40)
stand_at(1392, 960)
frames(60)
global.inventory_teleport, global.mod_teleport_current = true, 0
walker.fly(1392, 1060)
frames(200)
expect(stage() == 2 and playing "music_lost", "it takes her light, too")
expect(not global.achiev_stat_Magic and not global.achiev_stat_teleportOnce, "but nobody holds that flight against her")
stand_at(copper.x, copper.y)
frames(10)
walker.take()
frames(220)
expect(stage() == 6 and not playing "music_lost", "and gives it back")
stand_at(1744, 552)
frames(200)
expect(stage() == 6, "for good")
global.inventory_plasma, global.current_spell = true, 2
mouse.press "left"
frames(10)
stand_at(1200, 200)
frames(30)
expect(global.achiev_stat_Magic, "a shot from there on counts, whichever shore she comes to")

-- From the sixth lap on, a flight may be the last one.
global.gamemode_arcade = true
go "rm_level_crystal"
frames(60)
local shore = way.place_of "obj_item_teleport"
stand_at(shore.x, shore.y + 20)
frames(10)
expect(count "obj_item_teleport" == 1, "one teleport lies there, whoever has none")
global.inventory_teleport = true
frames(10)
local before = count "obj_item_teleport"
global.inventory_teleport = false
frames(60)
expect(count "obj_item_teleport" == before + 1, "who has lost hers finds another: " .. count "obj_item_teleport")
frames(200)
expect(count "obj_item_teleport" == before + 1, "but no more than one")
for _, place in ipairs{{"mansion", 1050, 530}, {"cave", 576, 670}, {"factory", 600, 666}} do
  local level, x, y = table.unpack(place)
  go("rm_level_" .. level)
  frames(60)
  stand_at(x, y)
  global.inventory_teleport = true
  frames(10)
  global.inventory_teleport = false
  frames(60)
  expect(count "obj_item_teleport" == 1, "so does who has flown out of reach in the " .. level)
end
go "rm_level_industrial"
frames(60)
stand_at(688, 400)
frames(20)
expect(first "obj_Player".y > 440, "and behind the turbines of the works nobody comes down")
expect(#boxes() == 0, "no message box")
