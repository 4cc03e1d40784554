-- Whoever begins inside a wall or a piece of furniture is crushed before anybody sees them.
local levels = require "levels"
require("main_menu").open()
local function body(thing) return {thing.bbox_left, thing.bbox_top, thing.bbox_right, thing.bbox_bottom} end
local function overlap(a, b) return a[1] < b[3] and a[3] > b[1] and a[2] < b[4] and a[4] > b[2] end

for difficulty = 1, 4 do
  for _, level in ipairs(levels.order) do
    global.difficulty = difficulty
    go("rm_level_" .. level)
    local walls = {}
    for i, wall in ipairs(all "obj_solidstructure") do walls[i] = body(wall) end
    for _, monster in ipairs(all "obj_enemy") do
      local its_body, stands_free = body(monster), true
      for _, wall in ipairs(walls) do stands_free = stands_free and not overlap(its_body, wall) end
      expect(stands_free, string.format("%s, difficulty %d: %s at %g, %g stands free of walls", level, difficulty,
                                        monster.type, monster.x, monster.y))
    end
  end
end
