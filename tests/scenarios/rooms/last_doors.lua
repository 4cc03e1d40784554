-- The teleport leads through doors, but not through the last one of a level.
local hall = require "hall"
local levels = require "levels"

require("main_menu").open{seed = 3}
global.config_controls = 2
global.cheat_notarget, global.cheat_godmode = true, true

local function fly(x, y, to_x, to_y)
  hall.stand_at(x, y)
  frames(30)
  if global.sequence_enabled then  -- her friends wait there
    levels.sit_through_the_scene()
    hall.stand_at(x, y)
    frames(30)
  end
  mouse.move(to_x - global.camera_x, to_y - global.camera_y)
  frames(2)
  mouse.press "right"
  frames(40)
  mouse.press "right"
  frames(2)
  wait_until(function() return not global.player_teleport end, 400)
end

for _, last in ipairs{{"crystal", 856, 488}, {"graveyard", 1600, 299}, {"graveyard", 1552, 32}, {"factory", 1104, 427},
                      {"cathedral", 952, 297}, {"pandemonium", 888, 649}, {"organ", 760, 232}} do
  local level, x, y = table.unpack(last)
  go("rm_level_" .. level)
  frames(60)
  levels.sit_through_the_scene()
  global.inventory_teleport, global.mod_teleport_current = true, 0
  for aside = -16, 16, 8 do
    fly(x, y + 60, x + aside, y - 60)
    local player = first "obj_Player"
    expect(player and player.y > y, "nobody gets past the last door of " .. level)
    if not player then break end
  end
end
