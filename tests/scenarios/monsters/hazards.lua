-- Gas poisons whoever stands in it; the darkness takes the mind, and the flashlight burns it away.
local player = require("hall").open()

create("obj_gas", player.x, player.y)
frames(60)
near(global.player_toxins, 76, 1.5, "a second in gas costs 24 toxins")
destroy(first("obj_gas"))

local monster = create("obj_monster_exhausted", player.x - 100, player.y, {wandering = false})
create("obj_gas", monster.x, monster.y)
wait_until(function() return count("obj_enemy") == 0 end, 80)
expect(global.stats_kills == 1 and service("STAT_GASKILLS") == 1, "a monster that dies of gas is the player's kill")
wait_until(function() return count("obj_gas") == 0 end, 800)

global.player_sanity = 100
local mass = create("obj_mass", player.x + 90, player.y)
mass.image_xscale, mass.image_yscale = 0.1, 0.1
mouse.move(300, 120)  -- the beam follows it
frames(10)
global.flashlight = true
wait_until(function() return count("obj_mass") == 0 end, 200)
expect(global.player_sanity > 99, "burnt darkness harms nobody")
global.flashlight = false
create("obj_mass", player.x, player.y)
wait_until(function() return global.player_sanity == 0 end, 200)
