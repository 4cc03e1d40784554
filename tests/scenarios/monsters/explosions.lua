-- Explosions tear apart whoever is near, and one corpse under the nuke rune sets off the next.
require("main_menu").open()

local function enter()
  go("rm_hall")
  frames(3)
  return first("obj_Player")
end

-- A placed explosion is nobody's deed.
local player = enter()
local x, y = player.x - 70, player.y
for _, aside in ipairs{-30, 0, 30} do create("obj_monster_wandering", x - 30, y + aside, {direction = 180}) end
frames(1)
create("obj_explosion", x, y)
frames(1)
expect(count("obj_part_explo_piece") == 10, "ten burning pieces")
expect(count("obj_soul") == 3, "three souls came free")
expect(count("obj_corpse") == 0 and count("obj_enemy") == 0, "and nothing else is left")
expect(global.stats_kills == 0 and global.stats_kills_goal == 0, "nobody counts it")
expect(global.player_health == 10, "70 pixels away it costs the player 90 health: " .. global.player_health)

-- A map may end a scene with one.
player = enter()
global.sequence_enabled = true
create("obj_explosion", player.x, player.y)
frames(1)
create("obj_explosion", player.x, player.y)
frames(1)
expect(player.telefraged, "it kills whoever a scene holds")

-- Power: an unusable number counts as 1, and an absurd one doesn't end the program.
for _, case in ipairs{{power = 0, pieces = 10}, {power = 0.05, pieces = 1}, {power = 1e9, pieces = 1000}} do
  player = enter()
  create("obj_explosion", player.x - 100, player.y, {explosion_power = case.power})
  frames(1)
  expect(count("obj_part_explo_piece") == case.pieces, "power " .. case.power .. " makes " .. case.pieces .. " pieces")
end

-- Under the nuke rune a fresh corpse blows up at the end of its animation, and its neighbours with it.
player = enter()
global.rune_nuke = true
first("obj_controller").nukeSeconds = 0
for _, aside in ipairs{-40, 0, 40} do
  local monster = create("obj_monster_wandering", player.x - 150, player.y + aside, {direction = 180, monster_hp = 10})
  create("obj_fireball", monster.x, monster.y, {dmg = 10})
end
frames(2)
expect(count("obj_corpse") == 3, "three corpses")
wait_until(function() return count("obj_corpse") == 0 end, 120)
expect(count("obj_soul") == 3, "their souls came free")
