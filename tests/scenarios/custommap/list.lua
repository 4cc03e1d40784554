-- The list of the maps that players have made: moving, searching, deleting, playing.
local tiled = require "tiled"
local press = require "press"
local map = tiled.map{layers = {tiled.things{{"obj_key", 100, 100}}}}

-- The maps are what they hold, or just their names.
local function open_list(maps)
  local files = {}
  for _, name in ipairs(maps) do files[name] = map end
  for name, text in pairs(maps) do
    if type(name) == "string" then files[name] = text end
  end
  require("main_menu").open{files = files, display = {640, 480}}
  frames(3)
  press("enter", "up", "enter", "down", "enter")
end
local function type(text)
  key.text(text)
  frames(2)
end
local function search(text)
  key.hold "control"
  press "f"
  key.release "control"
  type(text)
end
local function play()
  press "enter"
  wait_until(function() return room() == "rm_custommap" end, 40)
  return global.custommap_name
end

-- Items of the workshop come first; hidden maps and prefabs are in no list.
local maps = {"workshop/77/Cave.tmj", "workshop/77/!hidden_Deep.tmj", "maps/!hidden_b.tmj", "maps/!prefab_c.tmj",
  "maps/Forest.tmj", "maps/Cornfort.tmj", ["maps/a.json"] = "{}"}
open_list(maps)
screenshot "list.png"
press("down", "enter")
expect(playing "snd_menu_error" and boxes()[1] == "Error! Can't load './maps/a.json'!", "a map that isn't one")
press "up"
expect(play() == "workshop/77/Cave.tmj" and global.custommap_folder == "workshop/77/" and first "obj_key", "a map of the workshop")
expect(global.gamemode_custommap and global.gamemode_arcade and global.difficulty == 2, "it is played in the arcade")
expect(global.workshop_custommaps == ">/77/!hidden_Deep>/77/Cave", "listed once, with hidden ones")

-- The likest names come first. Letters that move the highlight elsewhere belong to the search.
open_list(maps)
search "forw\t"
press "backspace"
screenshot "search.png"
press("delete", "delete", "down")
expect(play() == "./maps/Cornfort.tmj", "the second best, and nothing was deleted")
open_list(maps)
mouse.move(46, 38)
mouse.press "left"
frames(2)
type "cave"
press("escape", "up", "up", "down")
expect(playing "snd_menu_switch", "back ends the search only")
search(("x"):rep(20) .. "forest")
for _ = 1, 20 do press "backspace" end
type "for"
expect(play() == "./maps/Forest.tmj", "twenty letters are the most")

-- A second press deletes, if it comes soon.
local many = {}
for number = 10, 30 do many[#many + 1] = "maps/!" .. number .. ".tmj" end
open_list(many)
pad.connect(0, "Some Other Pad")
for _ = 1, 2 do
  frames(5)
  pad.press(0, "face4")
end
frames(5)
expect(exists "maps/!10.tmj", "no pad deletes a map")
press "delete"
frames(90)
press "delete"
expect(exists "maps/!10.tmj", "the question had faded")
screenshot "delete.png"
press "delete"
expect(not exists "maps/!10.tmj" and playing "snd_menu_erase", "deleted")
for _ = 1, 17 do press "down" end
screenshot "window.png"
expect(play() == "./maps/!28.tmj", "the list goes on below the window")
