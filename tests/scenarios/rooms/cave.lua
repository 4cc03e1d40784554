-- The cave: the shallows carry whoever steps into them back to the fork, and the fires there have a life of their own.
local levels = require "levels"
local walker = require "walker"

local function fire()  -- the eastern one at the fork
  local found
  for _, torch in ipairs(all "obj_interact_torchMetal") do
    if math.abs(torch.x - 1168) < 8 and math.abs(torch.y - 864) < 8 then found = torch end
  end
  return found
end
local function fire_burns() return fire() and not fire().destroyed end

require("main_menu").open()
global.cheat_notarget, global.cheat_godmode = true, true
go "rm_level_cave"
frames(60)
walker.to({x = 1168, y = 880}, "to a dead fire")
expect(not fire_burns(), "nobody has lit it")
walker.use()
expect(fire_burns(), "whoever uses a dead fire lights it")
walker.fetch "obj_key_steel"
walker.to({x = 320, y = 340}, "to the shallows")
local carried = wait_until(function() return first "obj_Player".y > 760 end, 1200)
expect(carried > 300 and carried < 800, "the current takes some ten seconds to the fork")
walker.to({x = 1100, y = 890}, "past the fire")
frames(30)
expect(fire() and not fire_burns(), "the fire that she lit is out")
frames(240)
for who = 1, 4 do expect(not named("Drowned" .. who), "somebody wet has come and gone: " .. who) end
for _ = 1, 2 do
  walker.to({x = 960, y = 890}, "back to the fork")
  walker.to({x = 1100, y = 890}, "past the fire again")
end
expect(fire(), "it can be lit again")
walker.to({x = 1136, y = 1120}, "to the barred door")
walker.use()
expect(not levels.is_open "Shortcut" and not fire_burns(), "which opens from the gallery only")
walker.fetch "obj_key_brass"
walker.fetch "obj_key_copper"
walker.to({x = 1100, y = 890}, "back to the fork")
expect(fire_burns(), "it burns again, and nobody was there")
