-- The mouse aims and fights, wherever it clicks.
require("main_menu").open{display = {1280, 960}}
go("rm_hall")
frames(10)
global.inventory_fireball = true
global.current_spell = 1
frames(1)
local cursor = first("obj_Cursor")

mouse.move(200, 100)
frames(2)
near(cursor.x - global.camera_x, 200, 2, "the cursor stands under the pointer")
near(cursor.y - global.camera_y, 100, 2, "the cursor stands under the pointer")

mouse.move(160, 120)
frames(1)
mouse.hold("left")
frames(10)
expect(first("obj_combat_system").is_charging, "a click charges")
mouse.release("left")
frames(1)
expect(count("obj_fireball") == 1, "and fires")
frames(120)

-- Who lets go and clicks again at once holds on, by the mouse and by the key.
for _, input in ipairs{{mouse, "left", scheme = global.config_controls}, {key, "e", scheme = 0}} do
  global.config_controls = input.scheme
  input[1].hold(input[2])
  frames(10)
  input[1].release(input[2])
  input[1].hold(input[2])
  frames(1)
  expect(count("obj_fireball") == 1 and first("obj_combat_system").is_charging, input[2] .. ": the next one charges")
  frames(10)
  input[1].release(input[2])
  frames(1)
  expect(count("obj_fireball") == 2 and not first("obj_combat_system").is_charging, "and is fired")
  global.config_controls = 2
  frames(120)
end

-- Where a finger would press a button, the mouse strikes at what stands beneath.
local runs = global.player_run
mouse.move(24, 144)
frames(1)
mouse.hold("left")
frames(10)
expect(global.player_run == runs and first("obj_combat_system").is_charging, "a click on the run button's place charges")
mouse.release("left")
frames(1)
expect(count("obj_fireball") == 1, "and fires")
frames(120)
touch.down(0, 24, 144)
frames(3)
expect(global.player_run ~= runs and not first("obj_combat_system").is_charging, "a finger there switches running")
touch.up(0)
frames(1)

-- A tap is no shot, nor is the click that the system makes of it.
touch.down(0, 160, 120)
frames(3)
touch.up(0)
frames(1)
mouse.press("left")
frames(2)
expect(not first("obj_combat_system").is_charging, "fingers attack with the attack button only")
frames(40)

-- Panic is shown with both buttons.
global.player_infected = true
local player = first("obj_Player")
frames(1)
player.panic_times = 0
for button, presses in pairs{right = 10, left = 5} do
  for _ = 1, presses do
    mouse.press(button)
    frames(2)
  end
end
expect(player.panic_times == 15, "every click counts against an infection: " .. player.panic_times)
global.player_infected = false

-- A pause in the middle of a click.
mouse.move(160, 120)
mouse.hold("left")
frames(3)
global.sequence_enabled = true
frames(2)
mouse.release("left")
frames(2)
expect(count("obj_fireball") == 0, "a scene takes the shot")
