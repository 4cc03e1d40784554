-- The quiet hall, where things are tried out:
--
--   local hall = require "hall"
--   local player = hall.open{seed = 3}  -- starts the program, with any settings of start(), and goes there
--   player = hall.enter()               -- the hall as it was at first
--   hall.stand_at(400, 300)             -- puts the player there, to stay
local hall = {}

function hall.open(settings)
  require("main_menu").open(settings)
  return hall.enter()
end

function hall.enter()
  go "rm_hall"
  frames(10)
  return first "obj_Player"
end

function hall.stand_at(x, y)
  local player = first "obj_Player"
  player.x, player.y, player.xx, player.yy = x, y, x, y
end

return hall
