-- Whoever gets past everybody unseen can do the whole way without a wound, a weapon or a spell, as the end rewards it.
local levels = require "levels"
local walker = require "walker"
require("main_menu").open{seed = 3}
global.config_controls, global.cheat_notarget = 2, true
for _, level in ipairs(levels.order) do
  if level ~= "intro" and level ~= "final" then
    go("rm_level_" .. level)
    frames(60)
    levels.play(level)
    expect(not global.achiev_stat_damageOnce, "no way through " .. level .. " wounds her")
    expect(not global.achiev_stat_Magic and not global.achiev_stat_teleportOnce, "nor does it ask for a weapon or a spell")
    expect(not global.achiev_stat_Murderer, "nor does anybody die of it")
    expect(not global.flashlight, "nor is her light on, which she never switched")
  end
end

-- Or with nothing but a wrench.
go "rm_level_cave"
frames(60)
walker.fetch "obj_item_wrench"
expect(global.mod_melee_wrench and not global.achiev_stat_notWrenchOnce, "she gets one without a blow")
global.storage01, global.storage02 = 0, 0
go "rm_level_final"
frames(30)
levels.spend_the_last_evening()
expect(not global.achiev_stat_notWrenchOnce, "nor does the last evening put another weapon into her hand")
