-- Whatever is pressed on a screen reaches that screen alone: the level behind it stays as it was, also when the press
-- closes the screen. Every button of keys, pads and fingers is tried on every screen.
local hall = require "hall"
local player = hall.open{display = {1280, 960}}
pad.connect(0, "Some Other Pad")
local fingers = {
  {256, 24}, {288, 48}, {276, 94}, {276, 146}, {254, 120}, {298, 120}, {72, 24}, {18, 208}, {18, 24},        -- of menus
  {296, 120}, {24, 144}, {24, 216}, {160, 20}, {296, 208}, {296, 32}, {260, 32}, {260, 64}, {256, 208}, {216, 208},
  {184, 208}, {280, 176}, {192, 20}, {100, 120}}                                                               -- of play
local keys = {"up", "down", "w", "s", "left", "right", "a", "d", "enter", "space", "escape", "backspace", "delete",
  "tab", "shift", "control", "alt", "home", "end"}
for letter in ("bcefghijklmnopqrtuvxyz1234567890"):gmatch "." do keys[#keys + 1] = letter end
local buttons = {"up", "down", "left", "right", "face1", "face2", "face3", "face4", "shoulder_l", "shoulder_r",
  "trigger_l", "trigger_r", "start", "stick_l", "stick_r"}
local sticks = {{"ly", -1}, {"ly", 1}, {"lx", -1}, {"lx", 1}, {"ry", -1}, {"ry", 1}, {"rx", -1}, {"rx", 1}}

-- Everything that a press may change in a level.
local settings = {"flashlight", "achiev_stat_flashlightOnce", "player_run", "config_gamepad_cursor", "current_spell",
  "mod_fireball_current", "mod_plasma_current", "mod_melee_current", "mod_teleport_current", "inventory_sorcery", "inventory_shaft",
  "inventory_teleport", "inventory_map_score", "player_health", "interaction", "interaction_down", "gui_cursor_point"}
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

local menu_of_a_map = create("ent_save", player.x, player.y + 100, {e_autosave = false})
local screens = {
  pause = function() key.press "escape" end,
  help = function() key.press "f1" end,
  console = function() key.press "f3" end,
  ["save menu"] = function()
    global.gui_save_slot = 9
    activate(menu_of_a_map)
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
for scheme = 0, 2 do
  global.config_controls = scheme
  for screen in pairs(screens) do
    for _, name in ipairs(keys) do
      try(screen, name, function()
        key.hold(name)
        frames(3)
        key.release(name)
      end)
    end
  end
end
for screen in pairs(screens) do
  for _, name in ipairs(buttons) do
    try(screen, "the pad's " .. name, function()
      pad.hold(0, name)
      frames(3)
      pad.release(0, name)
    end)
  end
  for _, stick in ipairs(sticks) do
    try(screen, "the pad's " .. stick[1], function()
      pad.axis(0, stick[1], stick[2])
      frames(3)
      pad.axis(0, stick[1], 0)
    end)
  end
  for _, place in ipairs(fingers) do
    try(screen, "a finger at " .. place[1] .. ", " .. place[2], function()
      touch.down(0, place[1], place[2])
      frames(3)
      touch.up(0)
    end)
  end
end

-- Where the player can only go on, no button does anything else: who never used the flashlight keeps that to the end.
local function end_level()
  hall.enter()
  create("obj_level_end", 0, 0)
end
for film, begin in pairs{credits = function() go "rm_credits" end, ["a level's end"] = end_level} do
  for _, name in ipairs{"face1", "face2", "face3", "face4", "start", "stick_l", "back"} do
    begin()
    frames(5)
    global.achiev_stat_flashlightOnce = false
    local light, runs = global.flashlight, global.player_run
    if name == "back" then
      touch.down(0, 256, 24)
      frames(3)
      touch.up(0)
    else
      pad.press(0, name)
    end
    frames(3)
    expect(global.flashlight == light and not global.achiev_stat_flashlightOnce and global.player_run == runs,
           film .. ": " .. name)
  end
end
