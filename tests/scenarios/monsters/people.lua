-- People wander, go where they are sent, follow the player, make room, and sit.
local player = require("hall").open()
local x, y = player.x, player.y
local walking, sneaking, moving, following, seated = 1, 2, 4, 5, 6
local function apart(a, b) return ((a.x - b.x) ^ 2 + (a.y - b.y) ^ 2) ^ 0.5 end

-- A scripted walk ends exactly on its point.
local abel = create("obj_abel", x - 150, y - 100)
frames(2)
abel.xx, abel.yy, abel.spd_custom, abel.current_state = x - 90.5, y - 60.25, 1.3, moving
frames(30)
expect(abel.sprite_index == "spr_AbelRWalk" or abel.sprite_index == "spr_AbelFWalk", "he walks: " .. abel.sprite_index)
frames(120)
expect(abel.x == x - 90.5 and abel.y == y - 60.25 and abel.spd == 0, "on the point")
expect(abel.sprite_index:find "Stay", "and stands")

-- He comes along, and keeps beside the player.
abel.x, abel.y, abel.current_state = x - 200, y, following
local took = wait_until(function() return apart(abel, player) <= 48 and abel.spd == 0 end, 180)
expect(took <= 180, "he is there after " .. took .. " frames")
key.hold("d")
frames(120)
key.release("d")
frames(60)
expect(apart(abel, player) <= 48, "and comes along: " .. apart(abel, player))

-- In a corridor the player turns round and walks into him.
local above = create("obj_legacy_wall", x - 300, player.y - 23, {image_xscale = 40})
local below = create("obj_legacy_wall", x - 300, player.y + 17, {image_xscale = 40})
local from = player.x
key.hold("a")
frames(90)
key.release("a")
expect(player.x < from - 80, "nobody bars the way: " .. from - player.x)
expect(abel.x < player.x, "he goes ahead")
destroy(above); destroy(below); destroy(abel)

-- Against a wall he has nowhere to go, and waits calmly.
player.x, player.y = x, y
local wall = create("obj_legacy_wall", x + 60, y - 40, {image_yscale = 6})
abel = create("obj_abel", x + 50, y, {current_state = following})
key.hold("d")
frames(24)
key.release("d")
frames(30)
local stood = abel.y
frames(30)
expect(abel.y == stood and abel.spd == 0, "he stands before the wall")
destroy(wall); destroy(abel)
player.x, player.y = x, y

-- Who wanders goes on doing so, in the same state; who walks along a wall lives.
local wanderer = create("obj_NPC", x - 100, y - 100, {wandering = true, wandering_minwait = 10, wandering_maxwait = 20})
create("obj_legacy_wall", x - 150, y - 80, {image_xscale = 4})
local walks, was = 0, 0
for _ = 1, 3600 do
  frames(1)
  if wanderer.spd > 0 and was == 0 then walks = walks + 1 end
  was = wanderer.spd
end
expect(walks > 5 and wanderer.current_state == sneaking, "so many walks in a minute: " .. walks)
expect(count "obj_NPC" == 1, "and nothing has crushed them")

-- A chair is solid. Who sits on it is seen in front, and gets up beside it.
local chair = create("obj_cycler_diningChairF", x + 100, y)
create("obj_cyclerwall", x + 95, y - 10, {image_xscale = 10 / 32, image_yscale = 10 / 32})
local guest = create("obj_abel", x + 100, y - 8, {current_state = seated, direction = 180})
frames(10)
expect(guest.x == x + 100 and guest.sprite_index == "spr_AbelSeat" and guest.image_index == 2, "he sits, to the left")
expect(guest.depth == chair.depth - 1, "in front of the chair")

guest.current_state = 0
frames(5)
expect(count "obj_abel" == 1 and apart(guest, {x = x + 100, y = y - 8}) > 5, "he gets up, out of the chair")
