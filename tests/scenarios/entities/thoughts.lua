-- What she thinks in passing is read to its end, one thought after the other.
local saved_games = require "saved_games"
local hall = require "hall"
local player = hall.open()

local function think(name, text, fields)
  fields = fields or {}
  fields.e_name, fields.e_text_page0, fields.e_tag = name, text, "thought"
  fields.e_diag_skip, fields.e_diag_dur, fields.e_background = false, fields.e_diag_dur or 30, ""
  activate(create("ent_dialogue", player.x, player.y, fields))
end
local function is_open(name) return named(name).e_progress end
local function is_read(name) return is_open(name) and named(name).draw_char > 0 end
local function over(name) return function() return not is_open(name) end end
local function close_all()
  for _, talk in ipairs(all "ent_dialogue") do destroy(talk) end
  hall.stand_at(400, 300)
  frames(2)
end

think("first", "The lift went down.")
frames(20)
think("second", "It smells of summer.")
think("third", "I can think again.")
frames(2)
expect(is_read "first" and not is_read "second" and not is_read "third", "the first is read to its end")

saved_games.save(1)
saved_games.load(1)
expect(is_read "first" and not is_read "second" and not is_read "third", "after a load as well")
wait_until(over "first", 300)
frames(2)
expect(is_read "second" and not is_read "third", "then the one that came up next")
wait_until(over "second", 300)
frames(2)
expect(is_read "third", "and nothing is lost")

close_all()
think("place", "Something is eating behind the fence.")
think("there", "Quiet now.")
frames(20)
hall.stand_at(820, 300)
wait_until(over "place", 300)
frames(2)
expect(not is_open "there", "nobody thinks of a place that lies far behind")

close_all()
think("calm", "A book that glows green: a spell.")
frames(20)
think("danger", "It's coming!", {e_draw_priority = 1})
frames(2)
expect(is_read "danger" and not is_read "calm", "danger interrupts")
local box = create("ent_dialogue", 0, 0, {e_text_page0 = "Zoz!"})
activate(box)
frames(4)
expect(not is_read "danger", "so does whoever speaks in a box")
box.e_progress = false
wait_until(over "danger", 300)
frames(2)
expect(is_read "calm", "what was interrupted is told once more")

close_all()
for _, sign in ipairs{"Keep out.", "Keep in."} do think(sign, sign, {e_diag_dur = -1}) end
frames(4)
expect(is_read "Keep out." and is_read "Keep in.", "words that stay let others be read")

think("calm", "Quiet now.")
global.player_health = 0
frames(2)
expect(not is_open "calm", "the dead think nothing")
