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
