-- What the heroine says in passing stands below her picture for as long as she speaks.
require("main_menu").open{window = {640, 480}}
go "rm_hall"
frames(30)
local player = first "obj_Player"
-- The floor is grey, the frame of the words a dark violet.
local function speaks()
  local red, green = pixel(130, 190)
  return green < red
end

activate(create("ent_door", player.x + 60, player.y, {e_door_key = 1}))
frames(2)
expect(global.player_dialogue_enabled == true, "she says something to a locked door")
screenshot("speaking.png")
expect(speaks(), "it can be read")

-- A scene silences everybody else.
global.sequence_enabled = true
frames(2)
expect(not speaks() and global.player_dialogue_enabled == true, "not during a scene")
global.sequence_enabled = false
frames(2)
expect(speaks(), "but after it")

-- What she thinks would lie under her words.
local thought = create("ent_dialogue", player.x, player.y, {e_text_page0 = "The key is upstairs.", e_diag_skip = false,
                                                            e_background = ""})
activate(thought)
frames(20)
expect(speaks() and thought.draw_char == 0, "a thought waits until she has spoken")
local function silent() return not global.player_dialogue_enabled end
wait_until(silent, 600)
frames(10)
expect(not speaks() and thought.draw_char > 0, "no longer than she speaks")
