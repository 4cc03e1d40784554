-- A horde that chases the player round a pillar stays a horde: nobody stands in another or in a wall.
local player = require("hall").open()
global.cheat_godmode = true
local x, y = player.x, player.y
local pillar = create("obj_legacy_wall", x - 90, y - 12, {image_yscale = 1.5})
for i = 0, 11 do  -- all of the patient kind: behind the pillar nobody forgets whom they are after
  create("obj_monster_wandering", x - 190 + 28 * (i % 3), y - 48 + 32 * (i // 3),
         {direction = 0, monster_chase_time = 50}).on_alert = true
end
frames(900)
expect(player.x == x and player.y == y, "nobody has moved the player")

local horde = all("obj_monster_wandering")
expect(#horde == 12, "all twelve live")
local arrived, closest, in_wall = 0, 1e9, 0
for i, one in ipairs(horde) do
  if math.abs(one.x - x) < 75 and math.abs(one.y - y) < 75 then arrived = arrived + 1 end
  if one.x > pillar.x - 7 and one.x < pillar.x + 23 and one.y > pillar.y - 16 and one.y < pillar.y + 29 then in_wall = in_wall + 1 end
  for j = i + 1, #horde do
    closest = math.min(closest, math.max(math.abs(one.x - horde[j].x), math.abs(one.y - horde[j].y)))
  end
end
expect(arrived == 12, "they came round the pillar: " .. arrived)
expect(closest > 10, "they stand beside one another, at least " .. closest .. " pixels apart")
expect(in_wall == 0, "nobody stands in the pillar")
