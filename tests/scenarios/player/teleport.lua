-- Three ways to teleport, and what becomes of those who land in the wrong place.
require("main_menu").open()
local player
local function enter()
  global.player_health, global.player_toxins, global.player_sanity = 100, 100, 100
  go("rm_hall")
  frames(5)
  global.config_controls = 0
  player = first("obj_Player")
  player.x, player.y, player.xx, player.yy = 300, 400, 300, 400
  mouse.move(300, 120)  -- to the right
  frames(10)
  global.inventory_teleport, global.mod_teleport, global.mod_teleport_current = true, 2, 0
end
local function press() key.press("t"); frames(2) end

-- Fly Ball: throw, fly, land.
enter()
press()
expect(count("obj_teleball") == 1 and not global.player_teleport, "the first press throws a ball")
frames(58)
press()
expect(global.player_teleport, "the second flies")
local x, y = player.x, player.y
frames(1)
near(((player.x - x) ^ 2 + (player.y - y) ^ 2) ^ 0.5, 3.5, 0.01, "pixels a frame")
wait_until(function() return not global.player_teleport end, 200)
expect(count("obj_teleball") == 0 and player.x > 400, "it lands on the ball, which is gone")
press(); frames(60); press(); frames(10)
x = player.x
press()
expect(not global.player_teleport and player.x - x < 10 and count("obj_teleball") == 1, "a third lands at once and keeps the ball")

-- Void Ball: there at once. Void Out: two seconds of holding, then to the cursor.
enter()
global.mod_teleport_current = 1
press(); frames(60)
local place = first("obj_teleball").x
press()
near(player.x, place, 6, "the place of the ball")
expect(count("obj_teleball") == 0, "which is gone")
enter()
global.mod_teleport_current = 2
local cursor = first("obj_Cursor")
key.hold("t")
frames(119)
expect(player.x == 300, "it stands for 119 frames")
frames(1)
near(player.x, cursor.x, 0.1, "and jumps in the 120th")
key.release("t")
frames(1)

-- Whoever lets go while the game is paused doesn't jump afterwards.
enter()
global.mod_teleport_current = 2
pad.connect(0, "Some Other Pad")
frames(1)
pad.hold(0, "shoulder_l")
frames(60)
pad.press(0, "start")
frames(2)
pad.release(0, "shoulder_l")
frames(2)
pad.press(0, "start")
frames(90)
expect(player.x == 300, "a pause ends the charge")
pad.disconnect(0)
frames(1)

-- Into the void: there is nothing left to revive. On chicken the hall takes the player back.
local function set_down_outside()
  player.x, player.y = -100, -100
  global.player_teleport = true
  player.xx, player.yy = player.x, player.y
  frames(1)
end
for _, difficulty in ipairs{0, 2} do
  enter()
  global.difficulty = difficulty
  local deaths = service("STAT_TELESUICIDE")
  set_down_outside()
  if difficulty == 0 then
    expect(global.player_health == 100 and player.x > 0 and service("STAT_TELESUICIDE") == deaths, "unhurt in the hall")
  else
    expect(global.player_health <= 0 and player.telefraged and count("obj_gib") == 25, "torn apart")
    expect(service("STAT_TELESUICIDE") == deaths + 1, "and counted")
  end
end
