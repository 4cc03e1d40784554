-- At home much stands close together: whoever uses one thing sets off no other.
require("main_menu").open{seed = 3}
global.difficulty = 1
go("rm_level_intro")
frames(60)
global.inventory_key_brass = true

local function stand(x, y, n)
  local player = first "obj_Player"
  player.x, player.y, player.xx, player.yy = x, y, x, y
  frames(n)
end
local said = require("talks").says
local function use()
  key.press "enter"
  frames(60)
end

stand(456, 1404, 500)  -- she comes home, and Abel goes to his stove
local door, board, dismas = named "StairsDoor", 77, 25
stand(456, 1198, 60)
use()
expect(door.e_door_open and not said(board), "the door opens, and nobody reads the board")
stand(526, 1198, 60)
use()
expect(said(board) and door.e_door_open and not said(dismas), "the board is read, the door stays open, Dismas sets his traps")

local oven = first "obj_interact_plita"
stand(722, 1248, 400)
expect(named "EggFrying", "the eggs fry")
use()
expect(not named "EggFrying" and oven.plita_state == 0, "the flame goes out, and the oven stays shut")
