-- What holds, slows and protects the body.
require("main_menu").open()
local player
local function enter()
  global.player_health, global.player_toxins, global.player_sanity = 100, 100, 100
  go("rm_hall")
  frames(5)
  player = first("obj_Player")
end
local function speed()
  local x = player.x
  key.hold("d"); frames(10); key.release("d"); frames(1)
  return (player.x - x) / 10
end

-- The protection of a sigil fades in two seconds of play.
enter()
player.player_sigil_buff = 2
global.game_freeze = true
frames(30)
expect(player.player_sigil_buff == 2, "it waits while the game stands still")
global.game_freeze = false
frames(80)
near(player.player_sigil_buff, 1, 0.03, "half of it after 80 frames")
frames(42)
expect(player.player_sigil_buff == 0, "gone after 120")

-- Spikes of ice slow the player down, by steps, and all thaw together.
enter()
local walk = speed()
for level, slower in ipairs{2, 2.5, 3, 3} do
  create("obj_wraithPike", player.x, player.y, {spd = 0})
  frames(1)
  near(speed(), walk / slower, 0.01, "after " .. level .. " spikes")
end
near(global.player_health, 100 - 4 * 16, 2, "each hurts")
frames(120)
near(speed(), walk, 0.01, "thawed")

-- Whoever lands in a wall is pushed out; who lands close behind a shut door is back before it.
enter()
local wall = create("obj_solidwall", player.x + 50, player.y - 100, {image_yscale = 13, image_xscale = 2})
local x = player.x
player.x, player.xx = x + 60, x + 60
global.player_teleport = true
frames(2)
expect(not global.player_teleport and (player.x + 6 <= x + 50 or player.x - 6 >= x + 82), "out of the wall")
destroy(wall)

-- Nobody is pushed off a chair, not even off a solid one in a scene.
enter()
x = player.x
create("obj_cycler_diningChairF", x, player.y)
create("obj_cyclerwall", x - 4, player.y - 4)
player.seat, global.sequence_enabled = true, true
frames(5)
expect(player.x == x, "seated")
player.seat = false
frames(5)
expect(player.x ~= x, "who stands there has to go")
global.sequence_enabled = false

enter()
x = player.x
frames(2)
create("obj_doorwall", x + 30, player.y - 20)
frames(2)
player.x, player.xx = x + 70, x + 70
global.player_teleport = true
frames(2)
expect(player.x < x + 30, "before the door: " .. player.x - x)
expect(global.player_health == 100, "unhurt")

-- A death runs its course and holds its last picture until the player is revived.
enter()
global.player_toxins = 0
frames(75)
expect(player.ded and player.image_indexx >= 6, "dead")
global.player_toxins = 50
create("obj_item_medkit", player.x, player.y + 8, {e_auto_pickup = true})
frames(2)
expect(not player.ded, "and alive again")
