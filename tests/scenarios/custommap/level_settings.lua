-- What a map sets for its level is in force from the first frame on, also where each level begins with a value of its own:
-- after a restart, a load, the personal hell and a new start of the program. The next game knows nothing of it.
local tiled = require "tiled"
local press = require "press"
local main_menu = require "main_menu"
local saved_games = require "saved_games"

local settings = {player_allowcombat = false, player_allowflashlight = false, gui_hud = false, gui_cursor = false, inventory_map = true,
  inventory_map_score = 1, camera_angle = 12, camera_w = 400, camera_h = 300, rune_quad = true, rune_vision = true, camera_w_hard_zoom = 2, death_cinematic = 2,
  death_cinematic_lock = true}
local changed = {gui_cursor = 1, config_healthbars = 0, customplayer_mane = 7, call_in_frame_depth = 3, death_cinematic = 1}
local usual = {}
local function are(values, when)
  for name, value in pairs(values) do expect(global[name] == value, name .. " " .. when .. ": " .. tostring(global[name])) end
end
local function play()
  wait_until(function() return room() == "rm_custommap" end, 900)
  frames(10)
end
local function leave_by_menu()
  press("escape", "down", "down", "down", "enter")
  wait_until(function() return room() == "rm_menu_main" end, 60)
  frames(5)
end

main_menu.open()
for _, values in ipairs{settings, changed} do
  for name in pairs(values) do usual[name] = global[name] end
end

start{args = {"-nologo", "-map", "dark.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {
  ["maps/dark.tmj"] = tiled.map{width = 60, height = 40, properties = settings, layers = {tiled.things{{"obj_Player", 400, 300}}}},
  ["maps/plain.tmj"] = tiled.map{width = 60, height = 40, layers = {tiled.things{{"obj_Player", 400, 300}}}}}}
play()
are(settings, "as the map begins")
activate(create("ent_programmer", 0, 0, {e_prog_target = "!Global", e_prog_parm = "difficulty", e_prog_value = 4}))
expect(global.difficulty == 4, "a lever of the map makes it harder")
press("escape", "up", "enter")
play()
are(settings, "after a restart")
expect(global.difficulty == 4, "which counts from the start now, as its maker may want")
saved_games.save(1)
saved_games.load(1)
are(settings, "after a load")
saved_games.lose_the_mind_and_come_back()
are(settings, "back from the personal hell")

-- So is what its entities make of that later, though not in a save from before.
saved_games.save(2)
local before = {}
for name, value in pairs(changed) do
  before[name], settings[name] = global[name], value
  activate(create("ent_programmer", 0, 0, {e_prog_target = "!Global", e_prog_parm = name, e_prog_value = value}))
end
saved_games.save(1)
saved_games.load(2)
are(before, "in the save from before")
saved_games.load(1)
are(settings, "changed, after a load")

leave_by_menu()
global.custommap_name = "maps/plain.tmj"
console "custommap"
frames(10)
are(usual, "in the next map")

main_menu.open{keep = true}
press("enter", "down", "enter", "enter")
play()
are(settings, "loaded after a new start")
