-- The factory: what runs there can be stopped, and somebody notices.
local walker = require "walker"

local function enter(keep)
  require("main_menu").open{keep = keep}
  global.cheat_notarget, global.cheat_god = true, true
  go "rm_level_factory"
  frames(90)
end
enter(false)
expect(named("TimeClock").e_text == 1, "the time clock counts her first shift")
enter(true)
expect(named("TimeClock").e_text == 2, "and the next one, in another game")

-- Steam blows back whoever comes while it blows.
local function blows()
  for _, wind in ipairs(all "obj_trigger_push") do if wind.e_name == "SteamAWind" and wind.push_speed > 0 then return true end end
end
walker.to({x = 1104, y = 790}, "to the hatch in the engine")
wait_until(blows, 900)
wait_until(function() return not blows() end, 200)
walker.fetch "obj_key_steel"
walker.to "BoilerValve"
walker.use()
walker.to({x = 1104, y = 790}, "back to the hatch")
frames(300)  -- what was on its way comes out
for _ = 1, 90 do
  frames(10)
  if blows() then break end
end
expect(not blows(), "the boilers are shut, and the steam is gone")

-- The crowd looks first, and comes then.
global.inventory_key_copper = true
walker.to "Lever"
expect(named "Worker30", "they stand with their backs to her")
walker.use()
expect(global.sequence_enabled, "the view goes to what the lever does")
wait_until(function() return not global.sequence_enabled end, 600)
expect(named("Hatch").e_door_open or named("Piston").e_door_open, "the hatch is open before anybody comes")
frames(100)
expect(not named "Worker30" and named "Worker30Looks", "they turn their heads")
global.cheat_notarget = false
frames(400)
local hunters = 0
for _, monster in ipairs(all "obj_monster_wandering") do if monster.on_alert then hunters = hunters + 1 end end
expect(hunters >= 5, "and come")
