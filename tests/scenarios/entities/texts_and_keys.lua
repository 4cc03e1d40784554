-- Maps keep texts in files, tell whoever builds them what happens, and listen to keys.
local calls = require "calls"
local hall = require "hall"

-- A counter that survives the program.
local function count_up()
  local number = create("ent_calculator", 0, 0, {e_name = "number", e_input_a = 0, e_input_b = 1, e_output_target = "written", e_output_parm = "e_write_input"})
  local reader = create("ent_reader", 0, 0, {e_read_file = "visits", e_read_line = 2, e_output_target = "number", e_output_parm = "e_input_a"})
  local writer = create("ent_writer", 0, 0, {e_name = "written", e_write_file = "visits", e_write_line = 2})
  for _, step in ipairs{reader, number, writer} do activate(step) end
  return number.e_input_a
end
hall.open{files = {["text/lines.txt"] = "10\nx7y\n\nLives: 3\n-2.5\nnone"}}
expect(count_up() == -1 and read "text/visits.txt" == "\n\n0\n", "nothing was ever written")
hall.open{keep = true}
expect(count_up() == 0 and read "text/visits.txt" == "\n\n1\n", "the last game's number")

-- What a line reads as.
local chest = create("ent_storage", 0, 0, {e_name = "chest"})
local function line(number, fields)
  fields = fields or {}
  fields.e_read_file, fields.e_read_line = fields.e_read_file or "lines", number
  fields.e_output_target, fields.e_output_parm = "chest", "e_number_value00"
  activate(create("ent_reader", 0, 0, fields))
  return chest.e_number_value00
end
for number, read in pairs{[0] = 10, 7, -1, 3, 25, -1, -1, [-1] = -1} do expect(line(number) == read, "line " .. number) end
expect(line(1, {e_read_string = true}) == "x7y" and line(2, {e_read_string = true}) == "" and line(9, {e_read_string = true}) == -1, "as it stands")
expect(line(2, {e_output_string = true}) == "-1" and line(0, {e_read_file = "nothing"}) == -1, "nothing to read")

-- Writing changes one line, and only where a map may write.
local function write_line(number, input, file)
  local writer = create("ent_writer", 0, 0, {e_write_file = file or "lines", e_write_line = number, e_write_input = input})
  activate(writer) activate(writer)
  return read "text/lines.txt"
end
expect(write_line(0, 2.5) == "2.50\nx7y\n\nLives: 3\n-2.5\nnone\n", "the first line")
expect(write_line(-1, "no") == "2.50\nx7y\n\nLives: 3\n-2.5\nnone\n", "no line")
expect(write_line(7, "end"):sub(-10) == "none\n\nend\n", "beyond the end")
write_line(0, "no", "../../outside")
write_line(100001, "no")
local refused = select(2, log():gsub("an't write line", ""))
expect(refused == 2, "each refusal is told of once")

-- A log that watches the player's health: one box for each blow.
global.no_auto_heal_health, global.no_auto_heal_sanity, global.no_auto_heal_toxins = true, true, true
local before = #boxes()
local watch = create("ent_log", 0, 0, {e_input_target = "!Global", e_input_parm = "player_health"})
frames(5)
expect(#boxes() == before, "what it finds at first is no news")
for _ = 1, 2 do
  activate(create("ent_hurt", 0, 0, {}))
  frames(30)
end
expect(#boxes() == before + 2 and boxes()[before + 2] == 'Object !Global have property "player_health" = 80', "two blows, two boxes")
destroy(watch)

-- Something that never stands still shows one box after the other, not one behind the other.
before = #boxes()
local clock = create("ent_log", 0, 0, {e_input_target = "clock", e_input_parm = "e_input_a", e_output_prettify = false, e_use_console = true})
create("ent_calculator", 0, 0, {e_name = "clock", e_calc_type = 25, e_output_target = "clock", e_output_parm = "e_input_a", e_disable = false, e_activated = true})
frames(100)
local shown = #boxes()
frames(30)
expect(shown > before and #boxes() <= shown + 1, "no box waits behind its open one")
for _, gone in ipairs(all "ent_calculator") do destroy(gone) end
local _, lines = log():gsub("\n%d+e_input_a", "")
expect(lines > 50, "the debug log hears of each change")
frames(300)
expect(boxes()[#boxes()] == clock.e_text3 .. clock.e_text5 .. clock.e_text7, "after a while a box tells the newest")
destroy(clock)

-- Pieces that must be there, pieces that go, and other places to show them.
before = #boxes()
local told = create("ent_log", 0, 0, {e_text1 = "a", e_text9 = "b", e_log_ignore_empty = 5, e_log_clear = 19, e_log_listen = 0, e_use_messagebox = false, e_use_console = true, e_use_mini_text = true})
frames(2)
activate(told)
expect(told.e_text1 == "" and count "obj_score_number" == 0, "the fifth piece is missing")
told.e_text1, told.e_text5 = "piece ", "by piece"
activate(told)
expect(first "obj_score_number".text == "piece by piece" and log():find("\npiece by piece\n", 1, true) and #boxes() == before, "it floats up")
told.e_log_listen, told.e_destroy_self = "1", true
frames(2)
told.e_text2 = "unheard"
frames(2)
expect(count "ent_log" == 1, "it listens to the first piece only")
told.e_text1 = "heard"
frames(2)
expect(count "ent_log" == 0, "and goes")

-- Keys.
local fired = calls "fired"
local function firings(fields, act)
  fields.e_target, fields.e_activated = "fired", true
  local check = create("ent_keycheck", 0, 0, fields)
  act()
  frames(3)
  destroy(check)
  return fired()
end
local function press(name) return function() key.press(name) end end
expect(firings({e_check_key = "k", e_check_type = 1}, press "k") == 1, "a letter")
expect(firings({e_check_key = "VK_f9", e_check_type = 1}, press "f9") == 1 and firings({e_check_key = "f9", e_check_type = 2}, press "f9") == 1, "a name, however it is written")
expect(firings({e_check_key = "k", e_check_inverse = true}, press "k") == 2, "while it isn't held")
expect(firings({}, press "k") == 0, "no key")
expect(firings({e_check_key = "code 75", e_check_raw = true, e_check_type = 1}, press "k") == 1 and firings({e_check_key = 75, e_check_type = 1}, press "k") == 1, "codes")
local function roll() mouse.press "wheel_up" end
expect(firings({e_check_key = "wheel_up", e_check_type = 4}, roll) == 1 and firings({e_check_key = -10002, e_check_type = 5}, roll) == 1, "the wheel")
expect(firings({e_check_key = "-10002", e_check_raw = true, e_check_type = 4}, roll) == 0, "a text has no minus")
expect(firings({e_check_key = "middle", e_check_type = 3}, function() mouse.press "middle" end) == 1, "a button")
local function face() pad.press(2, "face4") end
expect(firings({e_check_key = "face4", e_check_type = 7}, function() end) == 0 and #boxes() == before, "no pad, no word")
pad.connect(2, "USB Joystick")
frames(3)
expect(firings({e_check_key = "face4", e_check_type = 7}, face) == 1, "the pad in use")
expect(firings({e_check_key = "rubber", e_check_type = 0, e_disable = true}, function() end) == 0, "no such key")
expect(log():find('ERROR! There is no such keycode as "rubber" , please check Entity Keycheck on position x: 0; y: 0', 1, true), "is told of")

-- What closes a menu means nothing to the map, also while it is still held.
local closed_by = {
  enter = {{e_check_key = "enter"}, key.hold, key.release}, escape = {{e_check_key = "escape", e_check_type = 2}, key.hold, key.release},
  face3 = {{e_check_key = "face3", e_check_type = 6}, function(name) pad.hold(2, name) end, function(name) pad.release(2, name) end}}
for name, way in pairs(closed_by) do
  expect(firings(way[1], function()
    key.press "escape"
    frames(3)
    expect(first "obj_pause".game_paused, "the pause menu is open")
    way[2](name)
    frames(5)
    way[3](name)
    frames(2)
    expect(not first "obj_pause".game_paused, name .. " closes it")
  end) == 0, name .. " was for the menu")
end
expect(firings({e_check_key = "left", e_check_type = 4}, function()
  key.press "escape"
  frames(3)
  touch.down(0, 160, 200)
  frames(2)
  key.press "escape"
  frames(3)
  touch.down(1, 160, 120)
end) == 1, "a finger that rests since then lets another click")
touch.up(0)
touch.up(1)
