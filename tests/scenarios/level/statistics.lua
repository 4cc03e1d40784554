-- A finished level is booked, an unfinished one only leaves a trace in the log.
require("main_menu").open()

local function leave(completed)
  go("rm_hall")
  frames(3)
  global.stats_secrets_goal, global.stats_secrets = 3, 2
  first("obj_controller").level_completed = completed
  global.inventory_key_steel = true
  go("rm_menu_main")
  frames(1)
end

leave(false)
expect(global.stats_secrets_total_goal == 0 and global.stats_100percent_secrets, "an abandoned level adds nothing")
expect(log():find("LEVEL_ABANDONED", 1, true) and not log():find("LEVEL_FINISHED", 1, true), "and is logged as such")
expect(not global.inventory_key_steel, "keys stay in their level")

leave(true)
expect(global.stats_secrets_total_goal == 3, "a finished level adds its secrets")
expect(not global.stats_100percent_secrets and global.achiev_stat_noAvid, "one was missed")
expect(global.stats_100percent_items, "a level without items keeps the flag")
expect(log():find("LEVEL_FINISHED", 1, true), "it is logged")
