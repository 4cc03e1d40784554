-- Typing into the console.
require("main_menu").open()
go "rm_hall"
frames(20)
local function console_open() return first "obj_dev_gameconsole" end
local function line() return console_open().name end

-- The world stands while it is open.
local player = first "obj_Player"
key.press "backquote"
key.text "`"
frames()
expect(console_open() and not first "obj_Player", "backquote opens it, and the world stops")
expect(line() == "", "without a letter")
key.text "{№\t`"
frames()
expect(line() == "{№`", "what the fonts can draw: " .. line())
key.press "escape"
frames(2)
expect(not console_open() and first "obj_Player" and playing "snd_menu_error", "Escape closes it")

-- Old lines come back.
for _, old in ipairs{"A", "b", "c"} do console(old) end
expect(table.concat(global.console_command_list, " ") == "a b c", "in small letters")
expect(not global.last_console_command_result and global.last_console_command == "c", "none of them is a command")
key.press "f3"
frames()
local walked = {}
for i = 1, 4 do
  key.press "up"
  frames()
  walked[i] = line()
end
expect(table.concat(walked) == "cbac", "upwards: " .. table.concat(walked))
key.press "f3"
frames(2)
expect(not console_open(), "F3 closes it")
key.press "f3"
frames()
key.press "down"
frames()
expect(line() == "a", "downwards from the start")

-- Words, with Control.
key.press "backspace"
frames()
key.text "abc def"
frames()
key.hold "left_control"
key.press "backspace"
frames()
expect(line() == "abc ", "the last word goes: " .. line())
key.press "left"
frames()
key.release "left_control"
key.text "x"
key.press "end"
frames()
key.text "y"
frames()
expect(line() == "xabc y", "between the words: " .. line())
key.hold "left_control"
key.press "c"
frames()
key.press "v"
frames()
key.release "left_control"
expect(line() == "xabc yxabc y", "copied and pasted: " .. line())
key.hold "backspace"
frames(120)
key.release "backspace"
frames()
expect(line() == "", "held keys go on")
key.text "rut"
frames()

-- Enter wakes the world a frame before the line runs. Areas forget who was in them.
key.press "enter"
frames()
expect(not first "obj_Player", "it takes effect in the next frame")
frames()
expect(first "obj_Player" and console_open() and global.last_console_command ~= "rut", "the world is awake")
frames()
expect(not console_open() and global.last_console_command == "rut" and global.last_console_command_result, "the line ran")

-- The newest line again, once the player has allowed it.
local function runs() return select(2, log():gsub("Levenshtein distance", "")) end
local once = runs()
mouse.press "side1"
frames(3)
expect(runs() == once, "not allowed")
global.quick_last_command_enabled = true
mouse.press "side1"
frames()
expect(runs() == 2 * once and #global.console_command_list == 4, "at once, and it isn't remembered again")
key.hold "left_alt"
key.press "f3"
frames()
key.release "left_alt"
expect(runs() == 3 * once and not console_open(), "by the keyboard")

-- On a pad.
pad.connect(0, "Some Other Pad")
frames(2)
key.press "f3"
frames()
pad.press(0, "up")
frames(2)
expect(line() == "rut", "the line before")
pad.press(0, "face1")
frames(4)
expect(runs() == 4 * once and not console_open(), "runs it")
