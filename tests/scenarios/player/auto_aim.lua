-- Auto-aim takes the nearest monster, and walks through the others as they stand on the screen.
local player = require("hall").open()
global.config_controls = 0
global.inventory_fireball, global.current_spell = true, 1
global.cheat_notarget = true
local monsters = {}
for name, place in pairs{left = {-90, 0}, near = {40, 10}, above = {70, -40}, below = {76, 40}} do
  monsters[name] = create("obj_monster_wandering", player.x + place[1], player.y + place[2])
end
frames(3)

local function aimed(name, why)
  frames(2)
  key.press("e")
  frames(2)
  local ball = first("obj_fireball")
  local target = monsters[name]
  local angle = math.deg(math.atan(ball.y - target.y, target.x - ball.x)) % 360
  near(angle, ball.direction % 360, 3, why)
  destroy(ball)
end

key.hold("q")
frames(2)
aimed("near", "the nearest first")
key.press("w")
aimed("above", "then the one to the right, the upper one of two")
key.press("w")
aimed("below", "then the lower")
key.press("w")
aimed("left", "and round to the left")
key.hold("alt"); key.press("w"); frames(1); key.release("alt")
aimed("below", "Alt walks back")
destroy(monsters.below)
aimed("near", "who is gone is replaced by the nearest")
key.release("q")
frames(2)
key.press("e")
frames(2)
local cursor, ball = first("obj_Cursor"), first("obj_fireball")
near(math.deg(math.atan(ball.y - cursor.y, cursor.x - ball.x)) % 360, ball.direction % 360, 5, "without it the cursor counts")
