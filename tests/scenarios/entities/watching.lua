-- Map entities that act on their own: by the clock, by touch, and on what happens to the game.
local calls = require "calls"
local player = require("hall").open()

-- A tick makes up for what it has missed, or doesn't.
local fired = calls "fired"
for _, patient in ipairs{true, false} do
  local tick = create("ent_tick", 0, 0, {e_target = "fired", e_tick_timer = 1000000, e_tick_accumulate_activations = patient})
  frames()
  activate(tick)
  frames(30)
  global.game_freeze = true
  frames(192)
  expect(fired() == 0, "nothing while the game is frozen")
  global.game_freeze = false
  frames()
  expect(fired() == (patient and 3 or 1), "in the first free frame")
  frames(patient and 16 or 58)
  expect(fired() == 0, "not yet")
  frames(3)
  expect(fired() == 1, "and then by the second")
  activate(tick)
  frames(120)
  expect(fired() == 0, "it is off")
end

-- A stopwatch does so after a long pause, too, and without a word.
local busy = create("ent_tick", 0, 0, {e_target = "fired", e_tick_timer = 1000})
activate(busy)
global.game_freeze = true
frames(150)
global.game_freeze = false
frames()
expect(fired() == 100, "as many as a frame allows")
frames(40)
near(fired(), 3083, 2, "and then the rest")
expect(#boxes() == 0, "nothing was wrong")
destroy(busy)

-- One that was meant in thirtieths of a second.
expect(not log():find "ent_tick", "that was in order")
create("ent_tick", 0, 0, {e_activated = true, e_tick_timer = 30})
frames(3)
expect(log():find "ent_tick.*counts millionths", "its maker is told")
destroy(first "ent_tick")

-- From a saved game, whose clock read an hour.
create("ent_tick", 0, 0, {e_activated = true, e_target = "fired", e_tick_timer = 500000, e_term_next_activation_time = 3.6e9})
frames(62)
expect(fired() == 2, "a loaded tick is neither silent nor hasty")
destroy(first "ent_tick")

-- The player walks through.
local entered, left, inside, custom = calls "entered", calls "left", calls "inside", calls "custom"
local function zone(mode, target, more)
  local fields = {e_trigger_mode = mode, e_target = target, e_refresh = 0, image_xscale = 20, image_yscale = 200}
  for name, value in pairs(more or {}) do fields[name] = value end
  return create("ent_trigger", player.x + 40, player.y - 100, fields)
end
local zones = {zone(2, "entered"), zone(3, "left"), zone(0, "inside"), zone(2, "fired", {e_allowplayer = false}),
               zone(3, "custom", {e_allowplayer = false, e_allowcustom = "obj_Player"})}
local y = player.y
local function walk(step)
  for _ = 1, 50 do
    player.x, player.y = player.x + step, y
    frames()
  end
end
walk(2)
expect(entered() == 1, "one entry")
expect(left() == 1, "one exit")
expect(inside() > 5, "and many steps between them")
expect(fired() == 0, "who isn't asked for isn't seen")
expect(custom() == 1, "things of any type can be asked for")
for _, gone in ipairs(zones) do destroy(gone) end

-- Events of the game. One that nobody saw waits.
local function observer(event, fields)
  fields = fields or {}
  fields.e_observed_event, fields.e_target = event, "fired"
  return create("ent_observer", 0, 0, fields)
end
frames(60)
local late = observer(10)
frames(5)
expect(fired() == 0, "off")
activate(late)
expect(fired() == 1, "the level has begun, some time ago")
frames(60)
activate(late)
activate(late)
frames(5)
expect(fired() == 0, "that was seen")

-- What it sets off still acts as the level ends.
create("ent_programmer", 0, 0, {e_name = "end", e_prog_target = "!Global", e_prog_parm = "heard_of_the_end", e_prog_value = 1})
observer(12, {e_activated = true}).e_target = "end"
frames()
first("obj_controller").level_completed = true
go "rm_menu_main"
frames(2)
expect(global.heard_of_the_end == 1, "the end of the level is seen")
