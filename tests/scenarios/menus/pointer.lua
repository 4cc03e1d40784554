-- Whoever clicks at a menu that answers keys is told so.
require("main_menu").open{display = {320, 240}}
frames(5)

-- The note is red like nothing else in that part of the sky.
local function note_stands_near(x, y)
  for row = y - 5, y + 5 do
    for column = x - 40, x + 40 do
      local red, green, blue = pixel(column, row)
      if red > green + 15 and red > blue + 15 then return true end
    end
  end
  return false
end

mouse.move(70, 100)
frames(1)
expect(not note_stands_near(70, 95), "nothing before the click")
mouse.press("left")
frames(3)
expect(note_stands_near(70, 98), "a click on the sky leaves a note")
frames(78)
expect(note_stands_near(70, 60), "that rises")
frames(20)
expect(not note_stands_near(70, 50), "and is gone after 50 units")

mouse.press("left")
frames(3)
key.press("enter")
pad.connect(0, "a pad")
frames(1)
pad.press(0, "face1")
frames(2)
expect(not note_stands_near(70, 98), "a gamepad takes it away")

mouse.move(250, 212)
frames(1)
mouse.press("left")
frames(2)
expect(not note_stands_near(250, 200), "a button takes its click for itself")
