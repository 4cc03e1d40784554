-- Maps that can't be played are refused with a reason, and the program goes on to its main menu.
local tiled = require "tiled"

local maps = {
  missing = {nil, "Map 'maps/missing.tmj' not found!"},
  damaged = {"{\"width\": 40,\n\"height\": ?}",
             "Error! Can't load 'maps/damaged.tmj'!\nline 2, column 11: no value\nA map is a JSON file of Tiled (.tmj)."},
  list = {"[1, 2]", "Error! Can't load 'maps/list.tmj'!"},
  sizeless = {tiled.map{tilewidth = 0}, "Error! Can't load 'maps/sizeless.tmj'!"},
  endless = {tiled.map{width = 1e308}, "Error! Can't load 'maps/endless.tmj'!"},
  infinite = {tiled.map{infinite = true}, "Error! Can't load infinite map!"},
  high = {tiled.map{height = 1501, tileheight = 8}, "Error! Map height is more than 12000px!"},
  packed = {tiled.map{layers = {tiled.tiles "eJwDAAAAAAE="}}, "Error! Only CSV tile layer format is supported!"},
}
for name, map in pairs(maps) do
  start{args = {"-map", "maps/" .. name .. ".tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {["maps/" .. name .. ".tmj"] = map[1]}}
  frames(60)
  expect(log():find(map[2], 1, true) and boxes()[1] == map[2], name .. " is refused: " .. tostring(boxes()[1]))
  expect(room() ~= "rm_custommap" and boxes()[2]:find("But it was been unsuccessful.", 1, true), name .. " doesn't begin")
  expect(log():find("/maps\" here.", 1, true), "where maps lie is told")
end

start{
  args = {"-map", "maps/highest.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
  files = {["maps/highest.tmj"] = tiled.map{width = 12500, height = 1500, tileheight = 8, tilewidth = 8}},
}
frames(60)
expect(room() == "rm_custommap", "12000 pixels are not too high, and any width will do")
answer_questions(true)
console "level save"
wait_until(function() return #boxes() > 1 end, 300)  -- after the question
expect(running() and boxes()[2]:find("can't be written", 1, true), "no picture is as large as that")
