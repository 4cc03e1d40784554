-- A name that is being typed survives whatever is typed over it, and takes every letter.
local press = require "press"
require("main_menu").open()
frames(3)
press("enter", "up", "enter", "down", "down", "down", "down", "enter")  -- title, arcade, customize character
press("enter", "enter")
for _ = 1, 4 do press "backspace" end
key.text "Ev"
key.press "backquote"
key.text "`"
frames(3)
expect(count "obj_dev_gameconsole" == 0, "an accent opens no console")
for _, screen in ipairs{"f3", "f1"} do
  press(screen)
  key.text "spoiled"
  press(screen)
  frames(5)
end
expect(count "obj_dev_gameconsole" + count "obj_helpmenu" == 0, "both screens have come and gone")
key.text "e"
press("enter", "escape")
expect(global.customplayer_name == "Ev`e", "the name is as it was typed: " .. tostring(global.customplayer_name))
