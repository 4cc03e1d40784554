-- The other way out of the works: the lift takes twenty seconds to come, the pipes burst meanwhile, and it leads past the
-- theatre.
local levels = require "levels"
local talks = require "talks"
local walker = require "walker"

start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 900)
global.cheat_notarget, global.cheat_godmode = true, true
go "rm_level_industrial"
frames(60)
levels.gather_keys "industrial"
walker.to "Call"
walker.use()
walker.to{x = 1040, y = 172}
local waited = wait_until(function()
  global.player_toxins = 100  -- the air is full of gas
  for _, door in ipairs(all("ent_door")) do
    if door.e_name == "Lift" and door.e_door_open then return true end
  end
end, 3000)
expect(waited > 900 and waited < 1300, "it takes its time: " .. waited)
frames(30)
expect(not named "LiftCalled", "its motor and the alarm are silent")
walker.to "obj_changelevel"
wait_until(function() return first "obj_level_end" end, 300)
expect(global.level_next == "rm_level_cave", "it leads down to the cave")

-- Whoever has been to the theatre speaks of its stairs there, not of the lift; and of the lift if it was another time.
for _, came in ipairs{{"industrial", 88}, {"balet", 135}, {"industrial", 88}} do
  local level, page = table.unpack(came)
  go("rm_level_" .. level)
  frames(10)
  go "rm_level_cave"
  wait_until(function() return talks.says(page) end, 300)
end
expect(#boxes() == 0, "no message box")
