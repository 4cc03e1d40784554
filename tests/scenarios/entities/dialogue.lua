-- People speak in a box that types itself; its last page may offer answers.
require("hall").open{display = {1280, 960}, files = {["text/sign_en.txt"] = "Beware!\nYes\nNo\n", ["text/sign_ru.txt"] = "Берегись!\nДа\nНет\n"}}

local function counter(name) return create("ent_counter", 0, 0, {e_name = name, e_counter = 1000}) end
local heard, yes, no = counter "heard", counter "yes", counter "no"

local function speak(fields)
  fields.e_target = fields.e_target or "heard"
  local box = create("ent_dialogue", 100, 100, fields)
  activate(box)
  frames(1)
  return box
end
local function typed(box) return box.draw_char end
local function close(box)
  for _ = 1, 40 do
    if not box.e_progress then break end
    key.press("enter")
    frames(2)
  end
  expect(not box.e_progress, "the box closes")
end

-- Typing.
local thirty = "thirty letters and not one more"
local box = speak{e_text_page0 = thirty:sub(1, 30)}
frames(58)
expect(typed(box) == 29.5, "thirty letters take a second")
frames(1)
expect(typed(box) == 30, "and no longer")
destroy(box)

box = speak{e_text_page0 = "a. b, c"}
local frames_on = {}
for _ = 1, 60 do
  local at = math.floor(typed(box))
  frames_on[at] = (frames_on[at] or 0) + 1
  frames(1)
end
expect(frames_on[1] == 2 and frames_on[2] == 18 and frames_on[5] == 10, "a full stop makes a long pause, a comma a short one")
destroy(box)

-- Slots that are empty leave no gap. The first press shows the whole page, the next one turns it.
box = speak{e_text_page0 = "the first page", e_text_page3 = "the second page"}
expect(box.page_number == 2, "two pages")
destroy(box)
box = create("ent_dialogue", 100, 100, {e_text_page0 = "the first page", e_text_page3 = "the second page", e_target = "heard"})
activate(box)
key.press("enter")
frames(1)
expect(typed(box) == 0.5, "the press that opens a box is not for its page")
key.press("enter")
frames(1)
expect(typed(box) == 14 and box.page == 0, "the whole page")
key.press("space")
frames(1)
expect(typed(box) <= 0.5 and box.page == 1, "the next page")
box.e_text_page3 = "short"
frames(20)
expect(typed(box) == 5, "a text that changes is read anew")
expect(heard.e_term_counter == 0, "nothing has fired")
key.press("enter")
frames(1)
expect(not box.e_progress and not global.interaction, "the press that closes a box uses nothing")
frames(4)
expect(heard.e_term_counter == 0, "the target waits for three units")
frames(2)
expect(heard.e_term_counter == 1, "and is fired")
activate(box)
close(box)
frames(30)
expect(heard.e_term_counter == 1, "a box that is closed too soon afterwards fires nothing")
destroy(box)

-- Answers.
box = speak{e_text_page0 = "?", e_option_1 = "Yes", e_option_1_target = "yes", e_option_5 = "No", e_option_5_target = "no"}
frames(30)
expect(box.option_number == 2, "two answers")
key.press("w")
frames(1)
expect(box.option_pos == 1 and playing "snd_menu_switch", "up from the first comes the last")
key.press("down")
frames(1)
expect(box.option_pos == 0, "and round again")
key.press("s")
frames(2)
close(box)
frames(10)
expect(heard.e_term_counter == 2 and yes.e_term_counter == 0 and no.e_term_counter == 1, "the highlighted answer is given")
destroy(box)

box = speak{e_option_0 = "Only this", e_option_0_target = "yes", e_target = "", e_delay = 0}
key.press("down")
frames(1)
expect(box.option_pos == 0, "one answer is no choice")
close(box)
expect(yes.e_term_counter == 1, "without a delay it fires at once")
destroy(box)

-- The press that ends a pause gives no answer.
box = speak{e_text_page0 = "?", e_option_0 = "Yes"}
frames(30)
key.press "escape"
frames(5)
key.press "enter"
frames(5)
expect(not global.game_freeze and box.e_progress, "the game goes on, and the question stands")
destroy(box)

-- Texts of the game and of files, in the player's language. A box that is open begins again in the new one.
local function length(text) return utf8.len(text) end
box = speak{e_text_file = "[,]diag", e_text_line0 = 92, e_text_line1 = 9999, e_text_line2 = 94}
expect(box.page_number == 2, "an id that the table lacks is left out")
key.press("enter")
frames(1)
key.press("enter")
frames(1)
expect(box.page == 1, "the second page")
global.config_language = 1
frames(300)
expect(box.page == 0 and typed(box) == length(global.diag[2][93]), "in Russian from the beginning")
destroy(box)

box = speak{e_text_file = "sign", e_text_line0 = 0, e_text_line1 = 7, e_option_file = "sign", e_option_line0 = 1, e_option_line2 = 2}
frames(60)
expect(typed(box) == length "Берегись!" and box.page_number == 1 and box.option_number == 2, "a Russian file")
global.config_language = 0
frames(60)
expect(typed(box) == length "Beware!", "an English one")
destroy(box)

global.my_texts = {"one", "two"}
box = speak{e_text_file = "[]my_texts", e_text_line0 = 1}
frames(60)
expect(typed(box) == 3 and box.page_number == 1, "a list that a map has made")
box.e_text_file, box.e_text_page0 = "[]nothing", "fallback"
frames(60)
expect(typed(box) == 8, "no such list: the box's own pages")
destroy(box)

-- A box that turns by itself, and one that no key hurries.
box = speak{e_text_page0 = "one", e_text_page1 = "two", e_diag_dur = 15, e_diag_skip = false}
key.press("enter")
frames(4)
expect(typed(box) == 2.5, "Enter changes nothing")
wait_until(function() return box.page == 1 end, 60)
wait_until(function() return not box.e_progress end, 60)
destroy(box)

-- The sound of a page's beginning is heard once, however long the last full stop holds the typing. Without a speed the
-- whole page is there.
box = speak{e_text_page0 = "a.", e_text_page1 = "b", e_text_pause_period = 60, e_sound_begin = "snd_menu_select"}
frames(10)
key.press "enter"
frames(2)
expect(box.page == 1 and playing "snd_menu_select", "a page begins")
frames(60)
expect(typed(box) == 0 and not playing "snd_menu_select", "and was heard to do so once")
destroy(box)
box = speak{e_text_page0 = "at once", e_text_spd = 0}
expect(typed(box) == 7, "no typing")
key.press "enter"
frames(1)
expect(not box.e_progress, "and it can be closed")
destroy(box)

-- In scenes the pad turns pages and chooses.
pad.connect(0, "Pad")
frames(2)
global.sequence_enabled = true
box = speak{e_text_page0 = "pads, too", e_diag_skip = false, e_option_0 = "a", e_option_1 = "b", e_option_1_target = "no", e_target = ""}
frames(10)
pad.press(0, "face1")
frames(1)
expect(typed(box) < 9, "a page that may not be skipped goes on")
frames(60)
pad.press(0, "down")
frames(2)
expect(box.option_pos == 1, "the cross chooses")
pad.press(0, "face1")
frames(1)
expect(not box.e_progress and playing "snd_menu_select", "the button answers")
frames(10)
expect(no.e_term_counter == 2, "the answer is given")
global.sequence_enabled = false
destroy(box)

-- Whom a scene holds until a talk is over is let go, however soon they speak again.
local hold = create("ent_sequencer", 0, 0, {e_sequence = true, e_sequence_off = false})
create("ent_sequencer", 0, 0, {e_name = "let go", e_sequence = true, e_sequence_on = false})
for name, fields in pairs{usual = {}, unskippable = {e_diag_skip = false}} do
  fields.e_text_page0, fields.e_target = "well", "let go"
  box = create("ent_dialogue", 0, 0, fields)
  for time = 1, 2 do
    activate(hold)
    activate(box)
    frames(1)
    close(box)
    frames(10)
    expect(not global.sequence_enabled, name .. ": free after talk " .. time)
  end
  destroy(box)
end

-- What a talk gives once in a while isn't given twice, in a scene either.
local gift = counter "gift"
box = create("ent_dialogue", 0, 0, {e_text_page0 = "Take it", e_target = "gift", e_refresh = 900})
for _ = 1, 2 do
  activate(hold)
  activate(box)
  frames(1)
  close(box)
  frames(10)
end
expect(gift.e_term_counter == 1, "one gift")
global.sequence_enabled = false
destroy(box)

-- An answer that leads nowhere doesn't cut short a scene that goes on without it.
create("ent_node", 100, 100, {e_name = "here"})
create("ent_node", 200, 100, {e_name = "there"})
for kind, fields in pairs{ent_activator = {e_delay = 90}, ent_sequencer = {e_sequence = true, e_sequence_off = false,
    e_jump_cam = "here", e_move_cam = "there", e_delay = 40}} do
  fields.e_target = "let go"
  local scene = create(kind, 0, 0, fields)
  box = create("ent_dialogue", 0, 0, {e_option_0 = "No", e_option_1 = "Yes", e_option_1_target = "gift"})
  activate(hold)
  activate(scene)
  activate(box)
  frames(1)
  close(box)
  frames(120)
  expect(global.sequence_enabled, kind .. " leads on")
  frames(100)
  expect(not global.sequence_enabled, kind .. " lets them go")
  destroy(box) destroy(scene)
end

-- Outside scenes what uses things turns the pages of a talk, and what walks chooses an answer. Neither does both.
global.config_controls = 2
local player = first "obj_Player"
local pulled = counter "pulled"
create("ent_interact", player.x, player.y, {e_sprite = "spr_ent_switch", e_interact_type = 1, e_target = "pulled"})
frames(2)
expect(first("obj_controller").hint_current == 3, "the lever can be used")
local function tap(x, y)
  touch.down(0, x, y)
  frames(3)
  touch.up(0)
  frames(1)
end
local ways = {
  keys = {use = function() key.press "space" end, down = function() key.hold "s" frames(9) key.release "s" end},
  cross = {use = function() pad.press(0, "face1") end, down = function() pad.press(0, "down") end},
  stick = {use = function() pad.press(0, "face1") end, down = function() pad.axis(0, "ly", 1) frames(9) pad.axis(0, "ly", 0) end},
  fingers = {use = function() tap(296, 120) end, down = function() tap(276, 146) end, answer = function() tap(288, 48) end},
}
for name, way in pairs(ways) do
  box = speak{e_text_page0 = "a page", e_text_page1 = "?", e_option_0 = "a", e_option_1 = "b", e_option_1_target = "no", e_target = ""}
  frames(40)
  expect(first("obj_controller").hint_current == -1, name .. ": no sign covers the talk")
  way.use()
  frames(40)
  expect(box.page == 1, name .. ": the page turns")
  local x, y, answered = player.x, player.y, no.e_term_counter
  way.down()
  frames(2)
  expect(box.option_pos == 1 and player.x == x and player.y == y, name .. ": the second answer, where the player stands")
  local answer = way.answer or way.use
  answer()
  frames(10)
  expect(not box.e_progress and no.e_term_counter == answered + 1, name .. ": it is given")
  destroy(box)
end
expect(pulled.e_term_counter == 0, "nobody has pulled the lever")

-- Nor does a question hold whoever plays with a pad.
box = speak{e_text_page0 = "?", e_option_0 = "a", e_option_1 = "b", e_target = ""}
frames(40)
local before = player.x
pad.axis(0, "lx", 1)
frames(9)
pad.axis(0, "lx", 0)
frames(2)
expect(player.x > before, "the stick leads away from it")
player.x, player.xx = before, before
destroy(box)
frames(2)
key.press "space"
frames(30)
expect(pulled.e_term_counter == 1, "now somebody does")
