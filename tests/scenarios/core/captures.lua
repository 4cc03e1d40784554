-- Whoever builds levels gets them as pictures and as maps at a keypress.
local function size(path)
  local picture = read(path)
  if not picture then return "no picture" end
  return ("%d by %d"):format((">I4I4"):unpack(picture, 17))
end
local function with_control(name)
  key.hold "control"
  key.press(name)
  frames(1)
  key.release "control"
end
local function capturing() return first("obj_gamecontroller").wrap_progress end

require("main_menu").open()
go "rm_hall"
frames(20)
local player = first "obj_Player"
local x, view = player.x, {global.camera_x, global.camera_y}
local taken = {f9 = "rm_hall_top.png", f10 = "rm_hall_noent.png", f11 = "rm_hall_shot.png"}
for name, file in pairs(taken) do
  with_control(name)
  expect(capturing(), name .. " takes a picture")
  frames(10)
  with_control "f11"
  key.press "f3"
  frames(30)
  expect(capturing() and count "obj_dev_gameconsole" == 0, "nothing comes between")
  wait_until(function() return not capturing() end, 30)
  expect(size(file) == "1056 by 816", file .. " shows the whole room: " .. size(file))
end
expect(size "rm_hall_down.png" == "1056 by 816", "the floor, too")
frames(3)
expect(player.x == x, "all is as before")
near(global.camera_x, view[1], 16, "the view, too")
near(global.camera_y, view[2], 16, "the view, too")
key.hold "d"
frames(20)
key.release "d"
expect(first("obj_Player").x ~= x, "and the player walks on")

-- A change of rooms ends a picture.
with_control "f10"
frames(5)
with_control "f3"
frames(60)
expect(room() == "rm_menu_main" and not capturing() and global.camera_w == 320, "the menu has its view")
with_control "f10"
frames(50)
expect(exists "rm_menu_main_noent.png", "the next picture is one of the menu")

-- The screen, and where it can't be kept.
with_control "f12"
expect(exists "screenshots/nocthera_scr_0.png" and global.config_screenshot == 1, "a picture of the screen")
global.config_screenshot = 0
with_control "f12"
expect(exists "screenshots/nocthera_scr_1.png" and global.config_screenshot == 2, "none is written over an older one")
require("main_menu").open{files = {screenshots = "no folder"}}
global.config_language = 10
with_control "f12"
expect(global.config_screenshot == 0, "a picture that isn't there doesn't count")
expect(boxes()[1]:find("screenshots/nocthera_scr_0.png", 1, true), "and the player hears of it")
key.press "f7"
frames(2)
expect(global.config_language == 0 and read("config/nocthera_preferences.nconf"):find "Language=0", "after Norwegian comes English")

-- A map becomes a map again, with its floor under it; so do all levels of the story.
local tiled = require "tiled"
start{args = {"-nologo", "-map", "maps/crypt.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {["maps/crypt.tmj"] = tiled.map{width = 40, height = 30,
  layers = {tiled.things{{"obj_Player", 100, 100, point = true}}}}}}
wait_until(function() return room() == "rm_custommap" end, 900)
frames(5)
local game = first "obj_gamecontroller"
local function save_level()
  game.save_level_on_next_frame = true
  wait_until(function() return capturing() end, 5)
  wait_until(function() return not capturing() end, 60)
end
save_level()
for _, file in ipairs{"down", "top"} do
  expect(size("saved_levels/saved_custommap_crypt/" .. file .. ".png") == "640 by 480", file)
end
local map = json(read "saved_levels/saved_custommap_crypt.tmj")
expect(map.layers[1].image == "saved_custommap_crypt/down.png" and map.layers[2].properties[1].value == -12000,
  "the map names its pictures")

save_level()
expect(not exists "saved_levels/saved_custommap_crypt(1).tmj", "what nobody has touched is saved anew")

-- Whoever has gone on with it in Tiled keeps it.
local edited = read "saved_levels/saved_custommap_crypt.tmj":gsub('"gm_to_tiled_dump"', '"1.10.2"')
write("saved_levels/saved_custommap_crypt.tmj", edited)
save_level()
expect(read "saved_levels/saved_custommap_crypt.tmj" == edited, "a map that was edited isn't written over")
map = json(read "saved_levels/saved_custommap_crypt(1).tmj")
expect(exists("saved_levels/" .. map.layers[1].image), "the next one lies beside it, with pictures of its own")

go "rm_menu_main"
frames(5)
write("save/nocthera_auto.nsave", "the player's game")
game.save_all_story_levels = 1
wait_until(function() return game.save_all_story_levels == 0 and room() == "rm_menu_main" end, 3000)
local pictures = 0
for _, level in ipairs{"intro", "mansion", "industrial", "cave", "crystal", "graveyard", "factory", "cathedral",
  "pandemonium", "organ", "final", "outro"} do
  for _, file in ipairs{"down", "top"} do
    if exists("saved_levels/saved_rm_level_" .. level .. "/" .. file .. ".png") then pictures = pictures + 1 end
  end
end
expect(pictures == 24, "the tour brings home " .. pictures .. " pictures")
expect(read "save/nocthera_auto.nsave" == "the player's game", "and leaves the autosave alone")
