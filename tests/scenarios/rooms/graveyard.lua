-- She is held at the edge of her own grave, reads the name on its stone, and finds herself under the earth.
require("main_menu").open()
go "rm_level_graveyard"
frames(60)
for _, monster in ipairs(all "obj_enemy") do destroy(monster) end
local says = require("talks").says
local player, grave, below = first "obj_Player", named "OpenGrave", named "UnderTheGrave"
player.x, player.y, player.xx, player.yy = grave.x - 24, grave.y, grave.x - 24, grave.y
local name_on_the_stone, dug_for_me, earth_is_falling = 116, 117, 73
wait_until(function() return says(name_on_the_stone) end, 60)
expect(global.sequence_enabled, "she stands still and reads")
wait_until(function() return says(dug_for_me) end, 400)
expect(math.abs(player.x - below.x) < 20 and math.abs(player.y - below.y) < 20, "she lies under the grave")
wait_until(function() return says(earth_is_falling) end, 400)
expect(global.sequence_enabled, "in the dark she hears the earth fall")
wait_until(function() return not global.sequence_enabled end, 200)

-- Of the figures that stand nearer with each key, one comes for her as she passes. The others wait for lightning.
go "rm_level_graveyard"
frames(60)
for _, monster in ipairs(all "obj_enemy") do destroy(monster) end
local function set_off(name)
  for _, entity in ipairs(all "obj_entity") do if entity.e_name == name then activate(entity) end end
end
set_off "SteelTaken"
set_off "BrassTaken"
local function who_comes()
  for _, monster in ipairs(all "obj_monster_wandering") do if monster.on_alert then return monster end end
end
local function figures()
  local standing = 0
  for _, figure in ipairs(all "ent_decor") do
    if figure.e_name == "NearFigures" and figure.e_activated then standing = standing + 1 end
  end
  return standing
end
require("hall").stand_at(930, 780)
frames(20)
local standing = figures()
expect(standing > 0 and not who_comes(), "they stand")
require("hall").stand_at(970, 780)
frames(60)
expect(figures() == standing - 1 and who_comes(), "one of them doesn't")
set_off "Lightning"
frames(3)
set_off "Lightning"
frames(30)
expect(not named("Flash").e_activated, "it is night again, however fast the flashes come")
