-- Small rules that once held on one side only.
require("main_menu").open()

-- Whoever stands before a find hides it.
local player = require("hall").enter()
local find = create("obj_item_fireball", player.x, player.y + 10)
frames(2)
expect(player.depth < find.depth, "feet are compared with feet")
destroy(find)

-- Whose mind gives way in a scene reads her thoughts in the personal hell all the same.
go "rm_level_mansion"
frames(60)
global.sequence_enabled = true
frames(5)
global.player_sanity = 0
wait_until(function() return room() == "rm_level_personalHell" end, 1500)
wait_until(function()
  for _, thought in ipairs(all "ent_dialogue") do if thought.draw_char > 5 then return true end end
end, 1500)

-- The page of a run's figures rewards a lanterns run, and ends what a level had forbidden.
global.gamemode_arcade, global.gamemode_lanterns, global.achiev_stat_Cheated = true, true, false
global.game_disable_achievements = false
go "rm_menu_totalstats"
frames(3)
expect(service "ACHIEVEMENT_LANTERNINVASION" == 1, "a lanterns run is rewarded")
global.game_disable_achievements = true
go "rm_menu_totalstats"
frames(3)
expect(not global.game_disable_achievements, "the next game counts again")
