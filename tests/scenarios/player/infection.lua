-- Slime hurts or infects; against an infection only panic helps.
require("main_menu").open()
local player
local function enter(difficulty, sanity)
  global.difficulty = difficulty
  global.player_health, global.player_toxins, global.player_sanity = 100, 100, sanity or 100
  go("rm_hall")
  frames(5)
  global.player_sanity = sanity or 100
  player = first("obj_Player")
end
local function spit()
  create("obj_Slime", player.x, player.y, {spd = 0})
  frames(1)
end
local chicken, normal = 0, 2

enter(chicken, 50)
spit()
near(global.player_sanity, 5, 0.01, "sanity on chicken")
near(global.player_health, 97, 0.01, "health")
expect(not global.player_infected, "no infection")
enter(chicken, 45)
spit()
expect(global.player_infected, "an infection at 45")
enter(normal)
player.player_sigil_buff = 2
spit()
expect(not global.player_infected and global.player_sanity > 88, "a sigil keeps it out")
enter(normal)
spit()
expect(global.player_infected, "at full sanity on normal")

local lived = wait_until(function() return not global.player_infected end, 300)
near(lived, 199, 1, "frames until death")
expect(global.player_sanity <= 0, "of fear")

enter(normal)
spit()
for press = 1, 26 do
  expect(global.player_infected, "still infected after " .. press - 1 .. " presses")
  key.press("g")
  frames(2)
end
expect(not global.player_infected and global.player_sanity >= 1, "free after 26")
