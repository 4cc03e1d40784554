-- A run of the arcade from the menu through all levels to the figures at the end, or with the cube into another lap.
-- `variant` is "plain", "random" or "lanterns". The `immortal` don't depend on whom chance has put in their way.
local levels = require "levels"
local press = require "press"
local walker = require "walker"

local rows = {plain = 0, random = 2, lanterns = 3}  -- in the menu of the arcade

return function(variant, another_lap, immortal)
  require("main_menu").open{seed = 3}
  frames(3)
  press("enter", "up", "enter")
  for _ = 1, rows[variant] do press "down" end
  if variant ~= "plain" then press "right" end
  for _ = 1, rows[variant] do press "up" end
  press "enter"

  for i, level in ipairs(levels.order) do
    local name = "rm_level_" .. level
    wait_until(function()
      if first "obj_level_end" then press "enter" end
      return room() == name
    end, 2000)
    global.cheat_godmode = immortal == true or level == "final"  -- nobody tries again from there
    frames(60)
    for _, thing in ipairs(all "ent_interact") do
      expect(named(thing.e_target), "what can be used in " .. level .. " sets something off: " .. thing.e_target)
    end
    if i == 1 then
      expect(global.gamemode_arcade and global.gamemode_randomrun == (variant == "random") and
             global.gamemode_lanterns == (variant == "lanterns"), "a run as chosen: " .. variant)
    end
    local deaths = level ~= "final" and levels.play(level, 8) or 0
    print(string.format("%-12s %4d seconds, %d deaths, health %.0f, mind %.0f", level, global.stats_time // 30, deaths,
                        global.player_health, global.player_sanity))
  end

  levels.until_it_is_done("final", 8, function()
    walker.to(another_lap and "obj_illusionary_devilbox" or "obj_arcadeVoid", "to the end")
  end)
  if another_lap then press "enter" end
  wait_until(function()
    if first "obj_level_end" then press "enter" end
    return room() == (another_lap and "rm_level_intro" or "rm_menu_totalstats")
  end, 2000)
  expect(#boxes() == 0, "no message box")
end
