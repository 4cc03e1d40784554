-- Fingers play a level: buttons, a stick on the left, a pad for the cursor on the right.
local function enter(preferences, display, files)
  files = files or {}
  files["config/nocthera_preferences.nconf"] = preferences
  require("main_menu").open{display = display or {1280, 960}, files = files}
  go("rm_hall")
  frames(10)
  return first("obj_Player"), first("obj_Cursor")
end
local function tap(x, y, held)
  touch.down(0, x, y)
  frames(held or 1)
  touch.up(0)
  frames(1)
end
local function flips_running(x, y)
  local runs = global.player_run
  tap(x, y)
  return global.player_run ~= runs
end

local player, cursor = enter("")
expect(flips_running(24, 144), "the run button stands at the left edge")

-- The pad: the faster the finger, the further the cursor.
touch.down(0, 200, 100)
frames(1)
for _, step in ipairs{{10, 15}, {0, 0}, {20, 40}} do
  local x = cursor.x
  touch.down(0, 200 + step[1], 100)
  frames(1)
  near(cursor.x - x, step[2], 0.1, "a finger moves " .. step[1])
  touch.down(0, 200, 100)
  frames(1)
end
touch.up(0)
frames(1)

-- A scene that begins while buttons are held: nothing fires, and nothing stays held.
touch.down(0, 296, 120)
touch.down(1, 256, 208)
frames(1)
expect(global.interaction_down, "the use button is held")
global.sequence_enabled = true
frames(2)
expect(not global.interaction_down, "a scene lets go of it")
touch.up(0)
touch.up(1)
frames(2)
expect(count("obj_fireball") == 0, "the attack button fires nothing")
global.sequence_enabled = false
frames(2)

-- So does a key: the controls go away beneath the fingers, and the next finger finds them again.
global.inventory_fireball, global.current_spell = true, 1
touch.down(0, 296, 120)
touch.down(1, 256, 208)
frames(1)
expect(global.interaction_down and first("obj_combat_system").is_charging, "use and attack are held")
key.press("m")
frames(1)
expect(not global.interaction_down and not first("obj_combat_system").is_charging, "a key takes over")
touch.up(0)
touch.up(1)
frames(2)
expect(flips_running(24, 144), "the first touch presses a button that wasn't shown")

-- While the player is infected every finger counts.
global.player_infected = true
frames(1)
player.panic_times = 0
touch.down(0, 200, 100)
touch.down(3, 210, 150)
frames(1)
expect(player.panic_times == 2, "two fingers, two presses")
frames(3)
expect(player.panic_times == 2, "holding adds none")
touch.up(0)
touch.up(3)
frames(1)
global.player_infected = false

-- At the edges of a wide window.
enter("", {2400, 1080})
expect(flips_running(-82, 144) and not flips_running(24, 144), "the run button stands at the real edge")

-- A layout of the player's own.
local function uses(x, y)
  touch.down(0, x, y)
  frames(1)
  local used = global.interaction_down
  touch.up(0)
  frames(1)
  return used
end
enter("", nil, {["config/nocthera_touch_buttons.nconf"] = '{"buttons":{"use_button":{"scale":150}}}\0'})
expect(uses(296, 143) and not uses(296, 145), "a larger button answers further out")
local half = '{"buttons":{"use_button":{"sca'
enter("", nil, {["config/nocthera_touch_buttons.nconf"] = half})
expect(log():find("Can't parse touch preferences config !", 1, true), "a broken layout is told in the log")
expect(uses(296, 135) and not uses(296, 137), "and the usual one is in force")
expect(read("config/nocthera_touch_buttons.nconf") == half, "the file stays as it is")

-- The locked stick: half way out is half speed.
player = enter("[Mobile]\nJoystick Locked=1\n")
touch.down(0, 85, 160)
frames(30)
local x = player.x
frames(10)
near((player.x - x) / 10, 0.5, 0.01, "pixels a frame at half tilt")
touch.up(0)

-- Who still holds the stick as the level ends goes on with the other hand.
touch.down(0, 85, 160)
frames(2)
local film = create("obj_level_end", 0, 0)
frames(3)
for _ = 1, 2 do
  touch.down(1, 160, 120)
  frames(1)
  touch.up(1)
  frames(1)
end
expect(film.level_end, "any finger ends the film, and then the figures")
touch.up(0)
