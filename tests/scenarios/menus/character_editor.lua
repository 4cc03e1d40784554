-- Players build a character of their own, keep it, and play as it.
local press = require "press"
local function in_editor(options)
  options.args = {"-nologo"}
  start(options)
  wait_until(function() return room() == "rm_menu_main" end, 900)
  frames(3)
  press("enter", "up", "enter", "down", "down", "down", "down", "enter")  -- title, arcade, customize character
end
local own, saved = "config/nocthera_character.nchar", "characters/Eve(1).nchar"
local friends, evelyn = "characters/Eve.nchar", "[Custom Character]\nName=\"Evelyn\"\n"
local function field(path, key) return tonumber(read(path):match(key .. "=\"?([%d.]+)")) end

in_editor{display = {640, 480}, files = {[friends] = evelyn}}
expect(not exists(own), "nothing is written by looking")
frames(3)
screenshot "menu.png"

-- A name, a gender, wings, no horn.
press("enter", "enter")
for _ = 1, 4 do press "backspace" end
key.text "Eve"
frames(2)
screenshot "name.png"
press("enter", "down", "enter")
press("right", "down", "enter")  -- her body's colour, on the field
frames(2)
key.hold "d"
frames(40)
key.release "d"
frames(2)
screenshot "field.png"
press "enter"
expect(global.customplayer_gender == 1 and global.customplayer_body_color ~= 0xbeb9bb, "a woman of her own colour")
local body = global.customplayer_body_color

-- The outline gets the body's colour; the numbers can be typed.
press("c", "down", "v")
expect(playing "snd_menu_paste", "pasted")
press "b"
press("down", "enter", "backspace", "backspace", "backspace")
key.text "7"
frames(2)
press("enter", "down", "down")
frames(2)
screenshot "numbers.png"
press "enter"
press "escape"
expect(global.customplayer_body_outline_color == (body & 0xff00ff) + 7 * 256, "the body's colour with another green")
press("down", "down", "down", "down", "enter", "right", "right", "escape", "up", "enter", "right", "escape", "escape")
expect(global.customplayer_wings == 2 and global.customplayer_horn == 0, "wings in place of a horn")

-- Saved, reset, loaded again.
press("down", "enter")
expect(playing "snd_menu_export" and exists(saved) and service "ACHIEVEMENT_CHARACTER" == 1, "saved under her name")
expect(read(friends) == evelyn, "and a friend's character is left alone")
press("down", "down", "enter")
expect(global.customplayer_name == "Cain" and global.customplayer_hooves_color == 0, "the standard character")
press("up", "enter")
frames(3)
screenshot "list.png"
press "enter"
expect(global.customplayer_name == "Eve" and global.customplayer_body_color == body, "she is back")
press "escape"
expect(field(own, "Body Color") == body, "and stays the player's own")

-- A map may dress the player for its own time only.
require("main_menu").open{keep = true}
expect(global.customplayer_name == "Eve", "the next start knows her")
global.customplayer_mane = 3
go "rm_hall"
frames(5)
go "rm_menu_main"
frames(5)
expect(global.customplayer_mane == 21, "what others change doesn't last")

-- A list of friends' characters: another row is asked about anew.
local files = {["workshop/7/Friend.nchar"] = "[Custom Character]\nName=\"Other\"\nMane=inf\n"}
for i = 1, 17 do files[("characters/c%02d.nchar"):format(i)] = "[Custom Character]\nGender=1\n" end
in_editor{files = files}
press("down", "down", "enter")
press("down", "delete", "down", "delete")
expect(exists "characters/c01.nchar" and exists "characters/c02.nchar", "nothing is deleted unasked")
press "delete"
expect(not exists "characters/c02.nchar" and playing "snd_menu_erase", "the second press deletes")
press("up", "enter")
expect(global.customplayer_name == "Other" and global.customplayer_mane == 21, "a friend's, whatever stands in the file")

-- A friend's characters are unsubscribed while the list is open: the highlight stays on one that is there.
files = {["characters/a.nchar"] = "[Custom Character]\n", ["characters/b.nchar"] = "[Custom Character]\n"}
for i = 1, 9 do files[("workshop/7/f%d.nchar"):format(i)] = "[Custom Character]\n" end
in_editor{files = files}
press("down", "down", "enter")
for _ = 1, 10 do press "down" end
write("workshop/7.json", '{"subscribed": false}')
press("delete", "delete")
expect(exists "characters/a.nchar" and not exists "characters/b.nchar", "the highlighted one is deleted")
press("delete", "delete")
expect(not exists "characters/a.nchar", "and then the one that is left")

-- What is most like the search comes first.
in_editor{files = {["characters/xaby.nchar"] = "[Custom Character]\nName=\"far\"\n", ["characters/ab.nchar"] = "[Custom Character]\nName=\"near\"\n",
  ["characters/aa.nchar"] = "[Custom Character]\nName=\"else\"\n"}}
press("down", "down", "enter")
key.hold "control"
press "f"
key.release "control"
key.text "AB"
frames(2)
press "enter"
expect(global.customplayer_name == "near", "ab before xaby")

-- The window is closed in the middle of it: a name that is typed and a colour that is picked were never given, a part
-- that was changed is kept.
in_editor{}
press("enter", "enter")
key.text "xyz"
frames(2)
expect(stop() == 0 and read(own):find('Name="Cain"', 1, true), "the name is as before")
in_editor{keep = true}
press("enter", "down", "enter", "right")
expect(stop() == 0 and field(own, "Gender") == 1, "the part is kept")
in_editor{keep = true}
press("enter", "down", "enter", "down", "enter")
key.hold "d"
frames(30)
key.release "d"
expect(stop() == 0 and field(own, "Body Color") == 0xbeb9bb, "the colour is as before")

-- Where nothing can be written all pages work, and the character lasts until the program ends.
in_editor{files = {config = "in the way", characters = "in the way"}}
press("enter", "down", "enter", "right", "escape", "escape")
local told = 0
for _, text in ipairs(boxes()) do if text:find("character can't be written", 1, true) then told = told + 1 end end
expect(told == 1, "the player is told once")
press("down", "enter")
expect(playing "snd_menu_error" and service "ACHIEVEMENT_CHARACTER" == 0, "nothing is saved, and nothing granted")
expect(boxes()[#boxes()]:find("characters/Cain.nchar", 1, true), "and the player knows")
go "rm_hall"
frames(5)
go "rm_menu_main"
frames(5)
expect(global.customplayer_gender == 1, "she is still there")
