-- The factory: what runs there can be stopped, and somebody notices.
local walker = require "walker"

local function enter(keep)
  require("main_menu").open{keep = keep}
  global.cheat_notarget, global.cheat_godmode = true, true
  go "rm_level_factory"
  frames(90)
end
enter(false)
expect(named("TimeClock").e_text == 1, "the time clock counts her first shift")
enter(true)
expect(named("TimeClock").e_text == 2, "and the next one, in another game")

-- While the view travels along the engine nobody comes nearer, until she sees herself again.
global.cheat_notarget = false
walker.to({x = 330, y = 590}, "to the door of the workshop")
local player = first "obj_Player"
local hunter = create("obj_monster_wandering", 500, 595, {direction = 180})
key.hold "d"
wait_until(function() return global.sequence_enabled end, 200)
key.release "d"
local x, y = hunter.x, hunter.y
expect(hunter.on_alert and x - player.x > 60, "somebody hunts her as the view leaves")
wait_until(function() return math.abs(global.camera_x + 160 - player.x) > 500 end, 400)
wait_until(function() return not global.sequence_enabled end, 600)
near(hunter.x, x, 2, "and stands where they were")
near(hunter.y, y, 2, "as she gets the keys back")
near(global.camera_x + 160, player.x, 100, "and sees them")
destroy(hunter)

-- Who lives at the engine's foot spits as far as the rim of the gallery, but not as far as the painted way.
local function is_spat_at(x, y)
  require("hall").stand_at(x, y)
  for _ = 1, 400 do
    for _, monster in ipairs(all "obj_monster_howling") do
      if monster.monsterAtack then return true end
      monster.on_alert = true
    end
    frames(1)
  end
end
expect(not is_spat_at(640, 784), "nobody reaches the painted way")
expect(is_spat_at(640, 730), "but who leaves it is spat at")
global.cheat_notarget = true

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
walker.to "BoilerValve"
expect(first("obj_cycler_boiler").image_index == 1, "whoever comes back finds them cold")

-- The crowd looks first, and comes then.
global.inventory_key_copper = true
walker.to "Lever"
expect(named "Worker30", "they stand with their backs to her")
walker.use()
expect(global.sequence_enabled, "the view goes to what the lever does")
wait_until(function() return not global.sequence_enabled end, 600)
expect(named("Hatch").e_door_open or named("Piston").e_door_open, "the hatch is open before anybody comes")
expect(not playing "sound_FX_steammotor", "nothing runs any more")
frames(100)
expect(not named "Worker30" and named "Worker30Looks", "they turn their heads")
global.cheat_notarget = false
frames(400)
local function hunters()
  local count = 0
  for _, monster in ipairs(all "obj_monster_wandering") do if monster.on_alert then count = count + 1 end end
  return count
end
local first_wave = hunters()
expect(first_wave >= 3 and named "Worker66Looks", "some come, while others look on")
frames(400)
expect(hunters() >= first_wave + 2, "and come after them")
frames(300)
expect(playing "music_suspence1", "the chase is heard")
console "kill all"
frames(30)
expect(not playing "music_suspence1", "and over once all are dead")
