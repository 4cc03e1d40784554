-- Whatever is pressed on a screen reaches that screen alone: the level behind it stays as it was, also when the press
-- closes the screen. Every button of keys, pads and fingers is tried on every screen.
local hall = require "hall"
local press = require "press"
local player = hall.open{display = {1280, 960}}
pad.connect(0, "Some Other Pad")
local fingers = {
  {256, 24}, {288, 48}, {276, 94}, {276, 146}, {254, 120}, {298, 120}, {72, 24}, {18, 208}, {18, 24},        -- of menus
  {296, 120}, {24, 144}, {24, 216}, {160, 20}, {296, 208}, {296, 32}, {260, 32}, {260, 64}, {256, 208}, {216, 208},
  {184, 208}, {280, 176}, {192, 20},                                                                           -- of play
  {120, 80}, {160, 80}, {200, 80}, {120, 120}, {160, 120}, {200, 120}, {88, 73}, {88, 98}, {100, 120}, {92, 200}}  -- of their editor
local keys = {"up", "down", "w", "s", "left", "right", "a", "d", "enter", "space", "escape", "backspace", "delete",
  "tab", "shift", "control", "alt", "home", "end"}
for letter in ("bcefghijklmnopqrtuvxyz1234567890"):gmatch "." do keys[#keys + 1] = letter end
local buttons = {"up", "down", "left", "right", "face1", "face2", "face3", "face4", "shoulder_l", "shoulder_r",
  "trigger_l", "trigger_r", "start", "stick_l", "stick_r"}
local sticks = {{"ly", -1}, {"ly", 1}, {"lx", -1}, {"lx", 1}, {"ry", -1}, {"ry", 1}, {"rx", -1}, {"rx", 1}}

local presses = {}
local function add(what, begin, finish)
  presses[#presses + 1] = {what = what, act = function()
    begin()
    frames(3)
    finish()
  end}
end
for _, name in ipairs(keys) do add(name, function() key.hold(name) end, function() key.release(name) end) end
for _, name in ipairs(buttons) do
  add("the pad's " .. name, function() pad.hold(0, name) end, function() pad.release(0, name) end)
end
for _, stick in ipairs(sticks) do
  add("the pad's " .. stick[1] .. " " .. stick[2], function() pad.axis(0, stick[1], stick[2]) end,
      function() pad.axis(0, stick[1], 0) end)
end
for _, place in ipairs(fingers) do
  add("a finger at " .. place[1] .. ", " .. place[2], function() touch.down(0, place[1], place[2]) end,
      function() touch.up(0) end)
end
for _, name in ipairs{"left", "right", "middle", "side1", "side2"} do
  add("the mouse's " .. name, function() mouse.hold(name) end, function() mouse.release(name) end)
end

-- Everything that a press may change in a level.
local settings = {"flashlight", "achiev_stat_flashlightOnce", "player_run", "config_gamepad_cursor", "current_spell",
  "mod_fireball_current", "mod_plasma_current", "mod_melee_current", "mod_teleport_current", "inventory_sorcery", "inventory_shaft",
  "inventory_teleport", "inventory_map_score", "player_health", "interaction", "interaction_down", "gui_cursor_point",
  "config_language"}
local function level()
  local cursor, seen = first "obj_Cursor", {}
  for _, name in ipairs(settings) do seen[#seen + 1] = name .. " " .. tostring(global[name]) end
  for name, value in pairs{x = player.x, y = player.y, sneaks = player.player_sneaking, panic = player.panic_times} do
    seen[#seen + 1] = "player's " .. name .. " " .. tostring(value)
  end
  for _, type in ipairs{"obj_fireball", "obj_teleball", "obj_shaft", "obj_knife_attack"} do
    seen[#seen + 1] = type .. " " .. count(type)
  end
  seen[#seen + 1] = ("cursor %.0f %.0f"):format(cursor.x - global.camera_x, cursor.y - global.camera_y)
  table.sort(seen)
  return seen
end

local function anything_open()
  local pause = first "obj_pause"
  return pause and pause.game_paused or global.gui_save or count "obj_helpmenu" + count "obj_dev_gameconsole" > 0
end
local function close()
  for _ = 1, 9 do
    if anything_open() then key.press "escape" end
    frames(3)
  end
end

-- The touch controls are arranged over the options, where the highlight stands on the language.
local function choose_language() press("down", "down", "enter", "down", "down", "down") end
local function arrange_touch_controls(gear_x)
  touch.down(0, gear_x, 200)
  frames(2)
  touch.up(0)
end
key.press "escape"
frames(3)
choose_language()
close()

local menu_of_a_map = create("ent_save", player.x, player.y + 100, {e_autosave = false})
local screens = {
  pause = function() key.press "escape" end,
  help = function() key.press "f1" end,
  console = function() key.press "f3" end,
  ["save menu"] = function()
    global.gui_save_slot = 9
    activate(menu_of_a_map)
  end,
  ["touch layout"] = function()
    press("escape", "enter")
    arrange_touch_controls(92)
  end,
}

local function try(screen, what, act)
  close()
  local before = level()
  screens[screen]()
  frames(3)
  expect(anything_open(), screen .. " opens for " .. what)
  act()
  frames(3)
  local changed = {playing "snd_item_map_error" and "the map" or nil}  -- there is none in the hall
  close()
  for i, now in ipairs(level()) do
    if now ~= before[i] then changed[#changed + 1] = before[i] .. " -> " .. now end
  end
  expect(#changed == 0, ("%s, %s: %s"):format(screen, what, table.concat(changed, ", ")))
end

global.inventory_fireball, global.inventory_melee, global.inventory_plasma = true, true, true
global.mod_fireball, global.mod_plasma, global.mod_teleport, global.inventory_map = 2, 2, 2, true
global.inventory_sorcery, global.inventory_shaft, global.inventory_teleport, global.current_spell = 3, 3, true, 1
mouse.move(table.unpack(fingers[#fingers]))  -- where the fingers leave it, or the cursor would follow it later
frames(2)
for scheme = 0, 2 do
  global.config_controls = scheme
  for screen in pairs(screens) do
    for _, one in ipairs(presses) do try(screen, one.what, one.act) end
  end
end

-- What closes a screen over a level, and nothing else does. The save menu's highlight stands on "Back".
local closes = {
  pause = {"escape", "backspace", "the pad's face2", "the pad's start"}, help = {"escape", "backspace", "the pad's face2"},
  console = {"enter", "escape", "the pad's face1", "the pad's face2"},
  ["save menu"] = {"enter", "space", "escape", "backspace", "the pad's face1", "the pad's face2"}}
for screen, by in pairs(closes) do
  local is_end = {}
  for _, what in ipairs(by) do is_end[what] = true end
  for _, one in ipairs(presses) do
    if not one.what:find "finger" then
      close()
      global.gui_save_slot = 9
      screens[screen]()
      frames(3)
      one.act()
      frames(3)
      expect(anything_open() ~= (is_end[one.what] or false), screen .. " and " .. one.what)
    end
  end
end
close()

-- Screens in rooms of their own. They answer, but nothing of the next level changes; and while the help or the console
-- lies over one, it stays as it is.
local switches = {"flashlight", "achiev_stat_flashlightOnce", "player_run", "config_gamepad_cursor", "gui_cursor_point",
  "interaction", "interaction_down"}
local function death_screen() return first "obj_death_screen" end
local rooms = {
  ["the death screen"] = {
    open = function()
      go "rm_menu_deathScreen"
      frames(2)
      death_screen().screenTimer = 100
    end,
    state = function() return death_screen() and death_screen().deathMenu end},
  ["the language screen"] = {
    open = function()
      go "rm_langmenu"
      global.config_language = 0
    end,
    state = function() return global.config_language end},
  ["the workshop"] = {open = function() go "rm_menu_workshop" end, state = room},
  ["a colour in the editor"] = {
    open = function()
      go "rm_menu_main"
      frames(5)
      press("enter", "up", "enter", "down", "down", "down", "down", "enter", "enter", "down", "enter", "down", "b")
    end,
    state = function() return global.customplayer_body_color end},
  ["the options behind the touch layout"] = {
    open = function()
      go "rm_menu_main"
      frames(5)
      press "enter"
      choose_language()
      arrange_touch_controls(60)
    end,
    state = function() return global.config_language end,
    is_covered = true},
}
-- Films, whose player can only go on.
for film, name in pairs{["the warning"] = "rm_disclaimer", ["the logo"] = "rm_menu_logo", ["the credits"] = "rm_credits",
                        ["the figures"] = "rm_menu_totalstats", ["the memorial"] = "rm_menu_rip"} do
  rooms[film] = {open = function() go(name) end, state = room}
end
rooms["a level's end"] = {
  open = function()
    hall.enter()
    create("obj_level_end", 0, 0)
  end,
  state = room}
rooms["the closing title"] = {
  open = function()
    go "rm_level_outro"
    frames(3)
    local director = first "obj_scriptedSequence"
    local clocks = director.scenario_timer
    clocks[1], clocks[2] = 1000, 1000  -- its film is over
    director.scenario_timer = clocks
    frames(3)
  end,
  state = room}

for name, place in pairs(rooms) do
  for _, over in ipairs{"nothing", "f1", "f3"} do
    for _, one in ipairs(presses) do
      place.open()
      frames(3)
      global.achiev_stat_flashlightOnce = false  -- who never used it keeps that to the end
      local state, before = place.state(), {}
      for _, switch in ipairs(switches) do before[switch] = global[switch] end
      if over ~= "nothing" then key.press(over) end
      frames(3)
      expect(over == "nothing" or anything_open(), over .. " opens over " .. name)
      one.act()
      frames(3)
      for _, switch in ipairs(switches) do
        expect(global[switch] == before[switch], ("%s, %s: %s has changed"):format(name, one.what, switch))
      end
      if over ~= "nothing" or place.is_covered then
        close()
        expect(place.state() == state, ("%s behind %s, %s: %s -> %s"):format(name, over, one.what, state, place.state()))
      end
    end
  end
end

-- Films end by what they mind, and by nothing else. One press may only hurry them, a second one ends them.
local keys_of_films = {"enter", "escape", "space"}
local usual = {"enter", "escape", "space", "the mouse's left", "the pad's face1", "the pad's face2", "the pad's face3",
  "the pad's face4", "the pad's start"}
local ends = {
  ["the warning"] = {"the mouse's right", table.unpack(usual)}, ["the logo"] = usual, ["a level's end"] = usual,
  ["the figures"] = usual, ["the closing title"] = {"the mouse's left", "the pad's face1", table.unpack(keys_of_films)},
  ["the credits"] = {"enter", "escape", "the pad's face1", "the pad's start"}, ["the memorial"] = keys_of_films}
for film, by in pairs(ends) do
  local is_end = {}
  for _, what in ipairs(by) do is_end[what] = true end
  for _, one in ipairs(presses) do
    if not one.what:find "finger" then
      rooms[film].open()
      frames(3)
      local before = room()
      for _ = 1, 2 do
        one.act()
        frames(2)
      end
      frames(film == "the credits" and 300 or 60)
      expect((room() ~= before) == (is_end[one.what] or false), film .. " and " .. one.what)
    end
  end
end
