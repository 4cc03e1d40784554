-- The lake of crystals: its dark takes the flashlight's beam, and nobody is left behind on the wrong shore.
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
local key = way.place_of "obj_key_copper"
stand_at(key.x, key.y)
frames(10)
walker.take()
expect(global.inventory_key_copper, "she has the copper key")
frames(20)
expect(stage() == 4, "the copper key is hers: " .. stage())
frames(200)
expect(stage() == 6 and global.flashlight, "and there is light again")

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
expect(#boxes() == 0, "no message box")
