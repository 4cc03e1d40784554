-- The lantern burns what gets into its beam; the phantom comes through walls.
require("main_menu").open()

local function enter(settings)
  go "rm_hall"
  frames(3)
  global.player_health, global.player_sanity, global.player_toxins = 100, 100, 100
  global.lantern_death, global.difficulty, global.flashlight = false, 2, false
  for name, value in pairs(settings or {}) do global[name] = value end
  return first "obj_Player"
end
local function lantern(dx, direction)
  local player = first "obj_Player"
  return create("obj_monster_lantern", player.x + dx, player.y, {direction = direction, wandering = false})
end

-- It burns the player at once, but only drains beginners and those in flight; a wall keeps its light out.
enter()
lantern(-50, 0)
frames(1)
expect(global.lantern_death and global.death_cinematic == 4, "the player burns")
local player = enter()
lantern(-50, 180)
frames(10)
expect(not global.lantern_death, "behind its back nobody burns")
player = enter()
create("obj_legacy_wall", player.x - 30, player.y - 40, {image_yscale = 3})
lantern(-50, 0)
frames(3)
expect(not global.lantern_death, "nor behind a wall")
enter{difficulty = 0}
lantern(-50, 0)
frames(20)
near(global.player_sanity, 100 - 20 * 0.5 * 1.625, 0.9, "a beginner loses sanity first")
frames(110)
expect(global.lantern_death, "and burns then")

-- It comes for the flashlight, and for nobody without one.
for _, case in ipairs{{true, 2, 80, true}, {false, 2, 80, false}, {true, 1, 80, false}, {true, 0, 20, false}} do
  local lit, difficulty, distance, comes = table.unpack(case)
  enter{difficulty = difficulty, cheat_godmode = true}
  global.flashlight = lit
  local monster = lantern(-distance - 20, 180)
  frames(1)
  local x = monster.x
  frames(20)
  expect((monster.spd > 0) == comes, "light " .. tostring(lit) .. ", difficulty " .. difficulty)
end
global.cheat_godmode = false

-- Monsters and shots burn, too, and nobody is paid for them.
player = enter()
local hunter = lantern(-200, 0)
create("obj_monster_wandering", player.x - 150, player.y, {drop = "obj_key_brass", wandering = false})
create("obj_fireball", hunter.x - 4, hunter.y, {direction = 90})
local score = global.arcade_score
frames(1)
expect(count "obj_enemy" == 0 and count "obj_key" == 1 and playing "sound_FX_monsterBurn", "the monster burns")
expect(count "obj_fireball" == 0 and count "obj_part_scorch" > 0, "the shot, too")
expect(count "obj_corpse" == 0 and global.arcade_score == score and count "obj_monster_lantern" == 1, "without a kill")

-- A picture of it in the dark that it brings.
player = enter{cheat_godmode = true}
frames(40)
global.level_lightmap = 0
lantern(-110, 0)
create("obj_monster_lantern", player.x + 60, player.y - 50, {direction = 270, wandering = false})
create("obj_monster_wandering", player.x - 60, player.y, {wandering = false})
frames(8)
screenshot("burning.png")
global.cheat_godmode = false

-- The phantom flies through a wall, touches, and is gone.
player = enter()
create("obj_legacy_wall", player.x - 60, player.y - 40, {image_yscale = 3})
local phantom = create("obj_monster_phantom", player.x - 120, player.y)
frames(30)
screenshot("phantom.png")
wait_until(function() return count "obj_monster_phantom" == 0 end, 200)
near(global.player_sanity, 77, 1, "its touch costs 23 sanity")
expect(not playing "snd_monster_phantom_death", "it didn't die")

-- It dies without a corpse; it vanishes with its owner or far away from it.
player = enter()
phantom = create("obj_monster_phantom", player.x - 120, player.y)
frames(1)
create("obj_fireball", phantom.x, phantom.y, {dmg = 75})
frames(1)
expect(count "obj_monster_phantom" == 0 and count "obj_corpse" == 0 and playing "snd_monster_phantom_death", "no corpse")
local owner = create("obj_monster_lost", player.x - 100, player.y - 100)
wait_until(function() return first "obj_monster_phantom" end, 120)
first "obj_monster_phantom".owner_x = -1000
frames(1)
expect(count "obj_monster_phantom" == 0, "the leash is 640 pixels long")
wait_until(function() return first "obj_monster_phantom" end, 300)
destroy(owner)
frames(1)
expect(count "obj_monster_phantom" == 0, "no phantom without its owner")
