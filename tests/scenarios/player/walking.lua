-- The player walks under every control scheme, and monsters hear how loudly.
local player = require("hall").open()
local classic, rpg, shooter = 0, 1, 2
global.config_controls = shooter

local function put(x, y) player.x, player.y, player.xx, player.yy = x, y, x, y; frames(1) end
local function way(x, y) return ((player.x - x) ^ 2 + (player.y - y) ^ 2) ^ 0.5 end

for _, case in ipairs{{keys = {"d"}, way = 60, noise = 52.5}, {keys = {"shift", "d"}, way = 105, noise = 122.5},
                      {keys = {"control", "d"}, way = 30, noise = 17.5}, {keys = {"w", "d"}, way = 60, noise = 52.5},
                      {keys = {"shift", "control", "d"}, way = 30, noise = 17.5}} do
  put(400, 400)
  for _, name in ipairs(case.keys) do key.hold(name) end
  frames(60)
  local keys = table.concat(case.keys, "+")
  near(way(400, 400), case.way, 0.01, "pixels in a second with " .. keys)
  near(global.player_noise_radius, case.noise, 0.01, "noise with " .. keys)
  for _, name in ipairs(case.keys) do key.release(name) end
  frames(2)
  expect(global.player_noise_radius == 8, "standing is quiet after " .. keys)
end

-- What a pad or the touch controls switched on lasts.
global.player_run = true
frames(10)
expect(global.player_run, "running goes on without a key")
key.press("shift")
frames(2)
expect(not global.player_run, "and ends as Shift goes up")

-- A diagonal into a wall slides along it.
local wall = create("obj_solidwall", 440, 300, {image_yscale = 16})
put(420, 400)
key.hold("d"); key.hold("w")
local inside = 0
for _ = 1, 60 do
  frames(1)
  if player.x + 6 > 440 then inside = inside + 1 end
end
key.release("d"); key.release("w")
expect(inside == 0, "no frame ends inside the wall")
near(player.y, 400 - 60 * 0.5 ^ 0.5, 0.1, "the way along the wall")
expect(player.x > 432, "up to the wall")
destroy(wall)

-- The other schemes walk to the cursor, as long as their key or button is held.
for scheme, input in pairs{[classic] = {key.hold, key.release, "space"}, [rpg] = {mouse.hold, mouse.release, "right"}} do
  global.config_controls = scheme
  put(400, 400)
  mouse.move(260, 120)
  frames(2)
  local cursor = first("obj_Cursor")
  expect(cursor.x > 420, "the cursor is to the right")
  input[1](input[3])
  frames(30)
  expect(player.x > 420, "the player walks toward the cursor under scheme " .. scheme)
  near(way(400, 400), 30, 1.1, "at walking pace")
  local x, y = cursor.x, cursor.y
  input[2](input[3])
  wait_until(function() return way(x, y) < 1 end, 400)  -- on to where it was as the key went up
end
