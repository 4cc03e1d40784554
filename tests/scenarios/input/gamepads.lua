-- The newest pad is in use from its first input on, and each button does its part.
require("main_menu").open()
go("rm_hall")
frames(10)

-- Pads without a name of their own count their buttons from the top.
for name, use in pairs{["USB Joystick"] = "face3", ["PS5 Controller"] = "face1", ["Some Other Pad"] = "face1"} do
  pad.connect(0, name)
  frames(1)
  pad.hold(0, use)
  frames(1)
  expect(global.interaction and global.interaction_down, name .. " uses things with " .. use)
  frames(1)
  expect(not global.interaction and global.interaction_down, "and goes on holding")
  pad.release(0, use)
  frames(1)
  expect(not global.interaction_down, "until it lets go")
end

-- A pad that goes while it is held lets go, and the one before it takes over.
pad.connect(1, "PS4 Controller")
frames(1)
pad.hold(1, "face1")
frames(2)
expect(global.interaction_down, "the newest pad holds")
pad.disconnect(1)
frames(2)
expect(not global.interaction_down, "nothing stays held once it is gone")
expect(log():find("Gamepad disconnected. Description: PS4 Controller; Slot: 1", 1, true), "the log knows it")
local runs = global.player_run
pad.press(0, "stick_l")
frames(1)
expect(global.player_run ~= runs, "the older pad works again")

-- The press that wakes an idle pad counts; a key makes it idle.
key.press("m")
frames(2)
runs = global.player_run
pad.press(0, "stick_l")
frames(1)
expect(global.player_run ~= runs, "the waking press is heard")

-- Maps may read the pad themselves.
global.ignore_gamepad, runs = true, global.player_run
pad.press(0, "stick_l")
pad.axis(0, "lx", 0.5)
frames(1)
expect(global.player_run == runs, "an ignored pad does nothing")
expect(global.gamepad_left_stick_axis_horizontal == 0.5, "but its sticks can be read")
pad.axis(0, "lx", 0.2)
frames(1)
expect(global.gamepad_left_stick_axis_horizontal == 0, "a stick near its centre reads 0")
global.ignore_gamepad = false

-- Before the right stick is used the flashlight shows where she goes.
local cursor, player = first("obj_Cursor"), first("obj_Player")
for _, way in ipairs{-1, 1} do
  pad.axis(0, "lx", way)
  frames(20)
  near(cursor.x - player.x, 64 * way, 4, "the cursor lies before her")
end
pad.axis(0, "lx", 0)
frames(180)

-- The right stick pushes the cursor, or leads it round the player.
global.config_gamepad_cursor = false
local x = cursor.x
pad.axis(0, "rx", 1)
frames(1)
near(cursor.x - x, 2.5, 0.01, "pixels a frame at full tilt")
global.config_gamepad_cursor = true
frames(120)
near(cursor.x - player.x, 160, 2, "pixels before the player at full tilt")
pad.axis(0, "rx", 0)
frames(1)
expect(not cursor.visible, "a led cursor hides when the stick is let go")

-- The second button closes the map and leaves the flashlight alone.
local level, light = first("obj_controller"), global.flashlight
pad.press(0, "face2")
frames(1)
expect(global.flashlight ~= light, "the flashlight")
global.player_infected = true
player.panic_times = 0
pad.press(0, "face3")
pad.press(0, "face4")
frames(1)
expect(player.panic_times == 2, "however many buttons, two presses against an infection")
global.player_infected = false

-- In menus.
pad.press(0, "start")
frames(1)
expect(first("obj_pause").game_paused, "start pauses")
frames(5)
pad.press(0, "start")
frames(5)
expect(not first("obj_pause").game_paused, "and goes on")
