-- The touch controls are rearranged by fingers alone, from the title on.
local layout = "config/nocthera_touch_buttons.nconf"
local ok, down, gear = {288, 48}, {276, 146}, {60, 200}
local save, discard = {120, 120}, {200, 120}
local function tap(...)
  for _, place in ipairs{...} do
    touch.down(0, place[1], place[2])
    frames(2)
    touch.up(0)
    frames(2)
  end
end
local function drag(from, to)
  touch.down(0, from[1], from[2])
  frames(1)
  touch.down(0, to[1], to[2])
  frames(1)
  touch.up(0)
  frames(1)
end

require("main_menu").open{display = {1280, 960}}
frames(3)
tap(ok, down, down, ok)
tap(gear)
tap(save)
local untouched = read(layout)
expect(untouched:sub(-1) == "\0", "the file ends in a zero byte")
untouched = json(untouched:sub(1, -2))
expect(not next(untouched.buttons) and not next(untouched.joysticks) and untouched.all_buttons_color == 255,
       "what nobody touched isn't written")

tap(gear)
drag({24, 144}, {44, 134})
tap(save)
local saved = read(layout)
local run = json(saved:sub(1, -2)).buttons.run_button
expect(run.x == 20 and run.y == -10, "the run button has moved")

tap(gear)
drag({44, 134}, {100, 60})
tap(discard)
expect(read(layout) == saved, "a move that was discarded")
tap(gear)
key.press "escape"
frames(2)
expect(playing "snd_menu_back", "Escape leads back, too")

-- The mouse presses nothing else on the screen, but the gear and the editor are there for everybody.
local function click(at, to)
  mouse.move(at[1], at[2])
  frames(1)
  mouse.hold "left"
  frames(2)
  if to then mouse.move(to[1], to[2]) end
  frames(2)
  mouse.release "left"
  frames(2)
end
click(gear)
click({44, 134}, {24, 144})
click(save)
expect(not next(json(read(layout):sub(1, -2)).buttons), "the mouse has put the run button back")

-- From a pause, which goes on after it.
go "rm_hall"
frames(5)
key.press "escape"
frames(2)
tap(down, down, ok, {92, 200})
tap(save)
expect(first "obj_pause".game_paused and global.game_freeze, "still paused")
