-- Nobody is moved by those who attack: whoever stands, stands, and one can slip past everybody.
local player = require("hall").open()
local x, y = player.x, player.y

local function clear(...)
  for _, kind in ipairs{...} do
    for _, one in ipairs(all(kind)) do one.level_end_block = true; destroy(one) end
  end
end

local function fight(kind, angle)
  for i = -1, 1, 2 do
    local way = math.rad(angle + 6 * i)
    create(kind, x + 110 * math.cos(way), y + 110 * math.sin(way)).on_alert = true
  end
  local furthest, hurt = 0, false
  for _ = 1, 600 do
    frames(1)
    furthest = math.max(furthest, math.abs(player.x - x), math.abs(player.y - y))
    hurt = hurt or global.player_health < 100
    global.player_health, global.player_sanity, global.player_toxins = 100, 100, 100
    global.player_infected = false
  end
  clear("obj_enemy", "obj_enemyProjectile", "obj_corpse")
  return furthest, hurt
end

for angle = 0, 315, 45 do
  local moved, hurt = fight("obj_monster_wandering", angle)
  expect(moved == 0 and hurt, "two monsters from " .. angle .. " degrees hurt the player and shove them " .. moved .. " pixels")
end
for _, kind in ipairs{"obj_monster_nightmare", "obj_monster_impendent"} do
  local moved, hurt = fight(kind, 0)
  expect(moved == 0 and hurt, "so does a pair of " .. kind .. ": " .. moved)
end

-- A corridor as wide as a monster.
global.cheat_notarget = true
local walls = {create("obj_legacy_wall", x - 200, y - 23, {image_xscale = 30}),
               create("obj_legacy_wall", x - 200, y + 17, {image_xscale = 30})}
create("obj_monster_exhausted", x + 60, y).wandering = false
create("obj_monster_lost", x + 100, y)
create("obj_abel", x + 140, y)
for _, way in ipairs{{"d", 200}, {"a", 0}} do
  key.hold(way[1])
  frames(210)
  key.release(way[1])
  expect(math.abs(player.x - x - way[2]) < 12, "past all three with " .. way[1] .. ": " .. player.x - x)
end
expect(count "obj_monster_exhausted" + count "obj_monster_lost" + count "obj_abel" == 3, "all three live")

-- Through a thin wall nobody presses anybody.
clear("obj_enemy", "obj_abel", "obj_corpse")
for _, wall in ipairs(walls) do destroy(wall) end
create("obj_legacy_wall", x + 100, y - 60, {image_xscale = 0.5, image_yscale = 12})
for i = 0, 5 do create("obj_monster_wandering", x + 84 - 3 * i, y + 2 * i) end
frames(60)
for _, one in ipairs(all "obj_monster_wandering") do expect(one.x < x + 100, "before the wall: " .. one.x - x) end
