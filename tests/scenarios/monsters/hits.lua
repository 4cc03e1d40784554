-- What weapons do to monsters, and what a kill counts.
local player = require("hall").open()
global.cheat_godmode = true

-- Hits a monster at the player's side and answers its health, and what sort of corpse there is.
local function hit(case)
  for _, corpse in ipairs(all("obj_corpse")) do destroy(corpse) end
  for _, monster in ipairs(all("obj_enemy")) do destroy(monster) end
  local monster = create("obj_monster_wandering", player.x - 60, player.y, {direction = 180, monster_hp = case.health})
  frames(1)
  monster.on_alert = case.alert or false
  create(case.weapon, monster.x, monster.y, {dmg = case.damage})
  frames(case.weapon == "obj_fireball" and 2 or 8)
  local corpse = first("obj_corpse")
  return count("obj_monster_wandering") == 1 and monster.monster_hp or 0, corpse and corpse.sprite_index
end

for _, case in ipairs{
  {"the knife in an unaware monster's back", weapon = "obj_knife_attack", damage = 40, health = 75, left = 0, corpse = "spr_MonsterDeath"},
  {"the knife before an alert one", weapon = "obj_knife_attack", damage = 40, health = 75, alert = true, left = 35},
  {"a great fireball at the weak", weapon = "obj_fireball", damage = 101, health = 100, left = 0, corpse = "spr_MonsterGibbed"},
  {"the same at a strong one", weapon = "obj_fireball", damage = 101, health = 150, left = 49},
  {"a small fireball at the weak", weapon = "obj_fireball", damage = 100, health = 100, left = 0, corpse = "spr_MonsterDeath"},
} do
  local left, corpse = hit(case)
  expect(left == case.left, case[1] .. " leaves " .. left)
  expect(corpse == case.corpse, case[1] .. ": " .. tostring(corpse))
end

-- A kill by the player counts; one that is merely removed leaves the goal.
expect(global.stats_kills == 3, "three were killed")
expect(global.stats_kills_goal == 3, "and the goal kept them alone: " .. global.stats_kills_goal)
expect(service("STAT_KILLS") == 3 and service("STAT_KILLS_MELEE") == 1 and service("STAT_KILLS_SILENT") == 1, "the service knows")

-- Those who only weep needn't die. Whoever kills one has a kill more, and nobody less to look for.
destroy(create("obj_monster_exhausted", player.x - 60, player.y))
expect(global.stats_kills_goal == 3, "nobody asks for the weeping: " .. global.stats_kills_goal)
local weeping = create("obj_monster_exhausted", player.x - 60, player.y, {monster_hp = 1})
create("obj_fireball", weeping.x, weeping.y, {dmg = 50})
frames(4)
expect(global.stats_kills == 4 and global.stats_kills_goal == 4, "dead, it counts on both sides: " .. global.stats_kills_goal)

-- What is left of a large one is large, too, and stays so in a saved game.
for _, case in ipairs{{"obj_knife_attack", 70, gibs = 0}, {"obj_fireball", 101, gibs = 15}} do
  for _, kind in ipairs{"obj_corpse", "obj_gib"} do
    for _, left in ipairs(all(kind)) do destroy(left) end
  end
  local giant = create("obj_monster_wandering", player.x - 60, player.y, {monster_hp = 60, image_xscale = 3, image_yscale = 3})
  frames(1)
  create(case[1], giant.x, giant.y, {dmg = case[2]})
  wait_until(function() return count "obj_corpse" == 1 end, 8)
  expect(first "obj_corpse".image_xscale == 3 and first "obj_corpse".image_yscale == 3, case[1] .. " leaves a giant's corpse")
  expect(count "obj_gib" == case.gibs, "and pieces: " .. count "obj_gib")
  for _, gib in ipairs(all "obj_gib") do expect(gib.image_xscale >= 0.9, "a giant's: " .. gib.image_xscale) end
end
local saved_games = require "saved_games"
saved_games.save(1)
saved_games.load(1)
expect(first "obj_corpse".image_xscale == 3, "it lies there as large after a load")
create("obj_explosion", first "obj_corpse".x, first "obj_corpse".y)
frames(1)
expect(first "obj_soul".image_xscale == 3, "and its soul is no smaller")
