-- Pictures of all kinds: standing, walking, attacking, dead and gibbed; a fight in the dark, and an explosion.
require("main_menu").open()
global.cheat_godmode = true
global.cheat_notarget = true
local kinds = {"wandering", "howling", "horror", "impendent", "flyingwraith", "wraith", "nightmare", "nightmarish",
               "exhausted", "exhausted_claudia", "exhausted_dismas", "exhausted_gestas", "lost"}

local function line_up()
  go("rm_hall")
  frames(3)
  local player, monsters = first("obj_Player"), {}
  for i, kind in ipairs(kinds) do
    local column, row = (i - 1) % 7, (i - 1) // 7
    monsters[i] = create("obj_monster_" .. kind, player.x - 132 + 44 * column, player.y - 40 + 96 * row,
                         {direction = 270, wandering = false})
  end
  frames(2)
  return monsters
end

local monsters = line_up()
screenshot("standing.png")
for _, monster in ipairs(monsters) do monster.xx = monster.x + 60 end
frames(14)
screenshot("walking.png")

monsters = line_up()
for _, monster in ipairs(monsters) do monster.monsterAtack = true end
frames(48)
screenshot("attacking.png")

for _, case in ipairs{{"dead.png", 0}, {"gibbed.png", 1}} do
  monsters = line_up()
  for _, monster in ipairs(monsters) do create("obj_fireball", monster.x, monster.y, {dmg = monster.monster_hp + case[2], direction = 270}) end
  frames(60)
  expect(count("obj_enemy") == 0 and count("obj_corpse") == #kinds, "each of them leaves a corpse: " .. case[1])
  screenshot(case[1])
end

go("rm_hall")
frames(3)
global.level_lightmap, global.flashlight = 0, true
local player = first("obj_Player")
mouse.move(300, 110)
for i, kind in ipairs{"wandering", "wandering", "horror", "howling", "nightmarish"} do
  create("obj_monster_" .. kind, player.x + 60 + 22 * i, player.y - 50 + 25 * i, {direction = 180})
end
frames(70)
local victim = first("obj_monster_wandering")
create("obj_fireball", victim.x, victim.y, {dmg = 300})
frames(12)
screenshot("dark.png")

go("rm_hall")
frames(3)
global.flashlight = false
player = first("obj_Player")
for i = 0, 5 do create("obj_monster_wandering", player.x - 90 + 20 * (i % 3), player.y - 30 + 40 * (i // 3)) end
create("obj_explosion", player.x - 70, player.y)
frames(20)
screenshot("explosion.png")
frames(150)
expect(count("obj_gib") == 0 and count("obj_blood_splash") == 0, "all that flew lies on the floor")
screenshot("aftermath.png")
