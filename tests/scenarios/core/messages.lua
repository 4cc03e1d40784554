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
