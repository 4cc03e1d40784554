-- Notices come one after another, while the world stands still.
require("main_menu").open()
frames(5)

console "show_message_smart test"
local thawed_at
for frame = 1, 20 do
  if not global.game_freeze and not thawed_at then thawed_at = #boxes() end
  frames()
end
expect(table.concat(boxes(), " ") == "Your majesty is hungry !", "five boxes in their order")
expect(thawed_at == 5 and not global.game_freeze, "the world stands still until the last one has closed")

-- A pause that begins behind a box outlasts it.
console "show_message_smart test"
local pause = create("obj_pause", 0, 0, {game_paused = true})
frames(20)
expect(#boxes() == 10 and global.game_freeze, "the pause goes on")
destroy(pause)

-- Whoever stopped the world before lets it go again.
global.game_freeze = true
console "show_message_freeze test"
frames(20)
expect(#boxes() == 14 and global.game_freeze, "a box leaves a world alone that stood still before")

-- A map that tells a new number in each frame leaves its player time to go on. Of lists nothing is lost.
global.game_freeze = false
local teller = create("ent_console", 0, 0, {e_command = "level enable complex commands"})
activate(teller)
local function tell(text)
  teller.e_command = "logv " .. text
  activate(teller)
end
frames(700)
local before = #boxes()
for number = 1, 120 do
  if not global.game_freeze then
    tell("Hurry " .. number % 3)
    tell("Late by " .. number)
  end
  frames()
end
expect(#boxes() - before < 24 and not global.game_freeze, "it waits a while before it tells again")
frames(700)
expect(#boxes() - before < 27 and boxes()[#boxes()] == "Late by 120", "then it tells the newest")
before = #boxes()
for list = 1, 5 do
  for page = 1, 4 do tell("Page " .. list .. page) end
  frames(20)
end
frames(700)
expect(#boxes() - before == 20 and boxes()[#boxes()] == "Page 54", "twenty pages come in their order")
-- Nor is anything lost of a list that takes a while, and is still told when the others have waited.
before = #boxes()
for step = 1, 24 do
  tell("Step " .. step)
  frames(16)
  if step == 9 then expect(#boxes() - before == 9, "nine steps come in their moment") end
end
frames(700)
expect(#boxes() - before == 24 and boxes()[before + 12] == "Step 12", "24 steps, too")

-- Whoever tries a lever again and again is answered each time.
before = #boxes()
for _ = 1, 6 do
  tell "Nothing happens"
  frames(25)
end
expect(#boxes() - before == 6, "six answers")
frames(700)
before = #boxes()
for number = 1, 2 do
  tell("Late by " .. number)
  frames(10)
end
expect(#boxes() - before == 2, "what came again and again long ago is told at once")
