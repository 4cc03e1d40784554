-- Saves remember what people do.
local games = require "saved_games"
require("main_menu").open()
go("rm_hall")
frames(10)
local x, y = first "obj_Player".x, first "obj_Player".y
local sneaking, seated = 2, 6
create("obj_cyclerwall", x + 95, y - 10, {image_xscale = 10 / 32, image_yscale = 10 / 32})
create("obj_abel", x + 100, y - 8, {current_state = seated, direction = 180})
create("obj_NPC", x - 100, y - 100, {e_name = "wanderer", current_state = sneaking, wandering = true, wandering_minwait = 10, wandering_maxwait = 20})
frames(30)
games.save(1)
games.load(1)
frames(10)
local abel, wanderer = first "obj_abel", named "wanderer"
expect(abel.sprite_index == "spr_AbelSeat" and abel.x == x + 100 and abel.direction == 180, "he still sits")
local from = {wanderer.x, wanderer.y}
wait_until(function() return math.abs(wanderer.x - from[1]) + math.abs(wanderer.y - from[2]) > 4 end, 900)
expect(wanderer.current_state == sneaking, "the other wanders on")
