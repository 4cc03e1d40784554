-- The theatre: the spot dies as she leaves the stage, also if she has put it out before, and the house is empty then.
local hall = require "hall"
require("main_menu").open()
global.cheat_notarget, global.cheat_godmode = true, true
go "rm_level_balet"
frames(60)
local function burns()
  for _, light in ipairs(all "ent_light") do if light.e_name == "Spot" then return light.e_activated end end
end

expect(burns() and playing "snd_monster_exhausted_male2", "the spot burns, and the house hums")
local switch = named "SpotSwitch"
hall.stand_at(switch.x, switch.y + 44)
frames(10)
key.press "enter"
frames(10)
expect(not burns() and named "Audience", "she can put it out before anybody stirs")
key.hold "w"
frames(40)
key.release "w"
expect(not burns() and not named "Audience" and not playing "snd_monster_exhausted_male2", "every seat is empty, without a sound")
frames(120)
expect(burns(), "and the spot burns again")
