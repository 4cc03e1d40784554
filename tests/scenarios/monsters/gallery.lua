-- Pictures of all kinds: standing, walking, attacking, dead and gibbed.
start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 600)
global.cheat_godmode = true
global.cheat_notarget = true
local kinds = {"wandering", "howling", "horror", "impendent", "flyingwraith", "wraith", "nightmare", "nightmarish",
               "exhausted", "exhausted_claudia", "exhausted_dismas", "exhausted_gestas", "lost"}

local function line_up()
  go("rm_entitytest")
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
