-- The last level of an arcade run: a hole that ends it, and a cube that begins another lap.
require("main_menu").open()
global.gamemode_arcade = true
local function enter()
  go "rm_level_final"
  frames(30)
  global.cheat_godmode = true
  local player = first "obj_Player"
  player.x, player.y = 488, 520  -- where the hole and the cube wake
  frames(60)
  return player
end

local player = enter()
screenshot("last_level.png")
local hole = first "obj_arcadeVoid"
player.x, player.y = hole.x, hole.y + 110
frames(60)
screenshot("hole.png")
key.hold "w"
wait_until(function() return global.arcade_finish end, 300)
key.release "w"
expect(not first "obj_controller".level_completed, "nobody gets past the hole to the story's exit")
wait_until(function() return room() == "rm_menu_totalstats" end, 200)

for lap = 0, 1 do
  player = enter()
  local score, cube = global.arcade_score, first "obj_illusionary_devilbox"
  player.x, player.y = cube.x - 30, cube.y
  frames(20)
  if lap == 0 then screenshot("cube.png") end
  key.press "enter"
  frames(5)
  expect(cube.used and count "obj_light_huge" == 1 and count "obj_dev_lamps" == 1, "the cube outshines all lights")
  near(global.arcade_score - score, 1000, 1, "the score of a level")
  frames(15)
  if lap == 0 then screenshot("opened.png") end
  wait_until(function() return first "obj_level_end" end, 120)
  expect(global.gamemode_deathrun == lap, "laps: " .. global.gamemode_deathrun)
  expect(global.level_next == "rm_level_intro", "it leads back to the start")
end

-- In the story it only turns, and there is no hole.
global.gamemode_arcade, global.sequence_enabled = false, false
player = enter()
local cube = first "obj_illusionary_devilbox"
player.x, player.y = cube.x - 30, cube.y
frames(3)
key.press "enter"
frames(3)
expect(not cube.used and count "obj_arcadeVoid" == 0, "no way out of the arcade")
