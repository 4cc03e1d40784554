-- The map that comes with the game, from the menu to its end.
local press = require "press"
require("main_menu").open{display = {960, 720}}
frames(3)
press("enter", "up", "enter", "down", "enter")
screenshot "list.png"
press("delete", "delete")
expect(playing "snd_menu_error", "what belongs to the game stays")
press "enter"
wait_until(function() return room() == "rm_custommap" end, 40)
frames(60)
screenshot "start.png"
expect(#boxes() == 0, "nothing is missing: " .. table.concat(boxes(), "\n"))

local player, gate = first "obj_Player", named "gate"
global.config_controls = 2
local function walk_up(n)
  player.x, player.y, player.xx, player.yy = 240, 280, 240, 280
  key.hold "w"
  frames(n)
  key.release "w"
end
walk_up(90)
screenshot "gate.png"
expect(player.y > 235, "the gate is shut")
player.x, player.y = 160, 275
frames(30)
screenshot "bell.png"
frames(240)
expect(gate.e_door_open and count "obj_monster_wandering" == 2, "the bell opens the gate and wakes the dead")
screenshot "night.png"
walk_up(110)
screenshot "tower.png"
expect(player.y < 190, "the way is free")
key.hold "w"
wait_until(function() return room() ~= "rm_custommap" end, 900)
expect(#boxes() == 0, "nothing is missing: " .. table.concat(boxes(), "\n"))
