-- A map's own hero, dressed by a sheet from a folder beside the map, stays who he is: with his voice in the personal hell,
-- after a load there, and on the screen that follows his death.
local tiled = require "tiled"
local saved_games = require "saved_games"

-- Green all over; fallen he is blue.
local sheet = tiled.png(352, 160, function(x, y)
  if x >= 9 * 32 and y < 96 then return 0, 0, 240 end
  return 0, 240, 0
end)
start{args = {"-nologo", "-map", "tale.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {
  ["maps/cast/hero.png"] = sheet:sub(1, 5000), ["maps/tale.tmj"] = tiled.map{width = 60, height = 40, properties = {level_lightmap = "#ffffffff"},
    layers = {tiled.things{{"obj_Player", 400, 300, properties = {e_sprite = "hero", e_assets_folder = "cast", e_player_male = true}}}}}}}
wait_until(function() return room() == "rm_custommap" end, 900)
frames(30)
write("maps/cast/hero.png", sheet)  -- his maker was still writing it

local function is_the_hero(where)
  local player = first "obj_Player"
  expect(player.e_player_male, "his voice " .. where)
  global.gui_hud, global.gui_cursor = false, false
  frames(2)
  local red, green = pixel(player.x - global.camera_x, player.y - global.camera_y)
  expect(green > red + 20, ("his looks %s: %d %d"):format(where, red, green))
end
is_the_hero "in the map"
global.player_sanity = 0
wait_until(function() return room() == "rm_level_personalHell" end, 300)
frames(60)
is_the_hero "in the personal hell"
saved_games.save(1)
go "rm_menu_main"
frames(10)
require("press")("enter", "down", "enter", "enter")
wait_until(function() return room() == "rm_level_personalHell" end, 60)
frames(60)
is_the_hero "after a load there"

global.player_health = 0
wait_until(function() return room() == "rm_menu_deathScreen" end, 400)
first("obj_death_screen").screenTimer = 1000
frames(5)
local red, green, blue = pixel(62, 160)
expect(blue > red + 60 and blue > green + 60, ("and he lies dead: %d %d %d"):format(red, green, blue))
