-- A player publishes a map, finds it among the custom levels, and sends a new version of it.
local press = require "press"
local tiled = require "tiled"
local map = tiled.map{width = 40, height = 30, layers = {tiled.things{{"obj_Player", 160, 120}}}}
local function enter(arguments)
  start(arguments)
  wait_until(function() return room() == "rm_menu_workshop" end, 900)
  frames(10)
end
local settings = "[Special Settings]\nIgnore Errors=0\n"
enter{args = {"-nologo", "-workshop"}, achievements = {"ACHIEVEMENT_THEEND"}, date = "2026-12-24 12:00", files = {
  ["UGC/tower.json"] = map, ["UGC/tower.tmj"] = map, ["UGC/tower/ring.txt"] = "ding", ["UGC/  dark   woods?.tag"] = "",
  ["UGC/Mappy.tag"] = "", ["UGC/Prefabs.tag"] = "", ["UGC/___.tag"] = "", ["config/nocthera_preferences.nconf"] = settings}}

-- The folder is put in order as the editor opens; what looks like a reserved tag goes, and the player is told.
press "enter"
expect(exists "UGC/tower(1).tmj" and not exists "UGC/tower.json", "maps get today's ending, and none is lost")
expect(exists "UGC/dark woods_.tag" and exists "UGC/Mappy.tag", "tags are cleaned")
expect(not exists "UGC/Prefabs.tag" and not exists "UGC/___.tag", "or refused")
expect(#boxes() == 1 and boxes()[1]:find('tag "Prefabs" is too simmilar to reserved tag "Prefab"', 1, true), "once with a message")
frames(70)
expect(#boxes() == 1, "and only once")

-- What is missing is refused. Letters that steer the menu are letters while a text is typed.
local function publish() press("up", "up", "enter") end  -- from the first row
publish()
expect(not exists "workshop/1001.json", "an item without a title and a picture isn't sent")
press("down", "down", "enter")
for _, letter in ipairs{"W", "a", "s", "d", " ", "x"} do
  key.press(letter == " " and "space" or letter:lower())
  key.text(letter)
  frames(2)
end
press("backspace", "escape", "down", "enter")
key.text "Rings by itself."
press("enter", "down", "down", "right")
write("UGC/promo.jpg", "a picture")
press("up", "up", "up")
publish()
frames(10)
local item = json(read "workshop/1001.json")
expect(item.title == "Wasd ", "the title: " .. tostring(item.title))
expect(item.description == "Rings by itself." and item.change_note == "Version 1.0" and item.visibility == 3, "the rest")
expect(table.concat(item.tags, ",") == "Map pack,Mappy,dark woods_", "the tags: " .. table.concat(item.tags, ","))
expect(read "workshop/1001/tower/ring.txt" == "ding", "with all that the map brings along")
press "enter"

-- A new version, with the next one refused.
press("down", "enter")
frames(5)
press "enter"
publish()
frames(10)
expect(json(read "workshop/1001.json").change_note:find "^Updated: %d%d%d%d%-%d%d%-%d%d %d%d:%d%d$", "an update tells its date")
press "enter"
write("UGC/" .. ("x"):rep(250), "no disk takes a copy beside its name")
press "enter"
frames(5)
press("enter", "enter")
frames(10)
expect(playing "snd_menu_error" and exists "workshop/1001/tower.tmj", "what can't be copied leaves the old version")
expect(not exists "workshop/.1001/tower.tmj", "and no half of the new one, which would fill the disk")
press "enter"
refuse_service(true)
press("up", "enter", "enter")  -- the highlight is still on Publish
frames(5)
expect(not exists "workshop/1002.json" and playing "snd_menu_error", "a refused item is told of")
press("enter", "up", "enter")
frames(5)
expect(room() == "rm_menu_main", "and Enter leads on, back to the main menu")

-- The next start lists it.
require("main_menu").open{keep = true, achievements = {"ACHIEVEMENT_THEEND"}}
frames(10)
press("enter", "up", "enter", "down", "enter", "enter")
wait_until(function() return room() == "rm_custommap" end, 200)
expect(global.custommap_name:find("workshop/1001/tower", 1, true), "it can be played: " .. global.custommap_name)

-- Without the service nothing stays locked.
require("main_menu").open{keep = true, service = false}
go "rm_menu_workshop"
frames(5)
press("down", "enter", "enter")  -- an empty list, and back
press("up", "enter", "enter")
key.text "Tower"
press("enter", "down", "enter")
key.text "Tall."
press("enter", "up")
publish()
expect(playing "snd_menu_error" and not playing "snd_menu_paste", "publishing fails at once")
press("enter", "up", "enter")
frames(5)
expect(room() == "rm_menu_main", "the way out is open")
