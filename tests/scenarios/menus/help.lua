-- The help lies over everything, and everything waits for it.
local press = require "press"

require("main_menu").open{files = {["config/nocthera_preferences.nconf"] = "[Misc]\nFirst Game Run=0\n"}}
frames(3)
press("f1", "enter")
expect(first "obj_helpmenu" and not first "obj_menu", "the main menu waits")
press("escape", "f1")
expect(not first "obj_helpmenu" and first "obj_menu" and playing "snd_menu_back", "F1 closes it, too")

go "rm_hall"
frames(10)
local shot = create("obj_fireball", 400, 300, {speed = 1})
press "f1"
local help, x = first "obj_helpmenu", shot.x
press("up", "enter")
expect(help.help_current == 9 and help.help_selected, "the last topic lies above the first")
press "down"
expect(help.help_current == 0 and help.help_selected, "the next page")
press "escape"
expect(first "obj_helpmenu" and not help.help_selected, "from the page to the list")
expect(not first "obj_fireball", "shots wait")
press "escape"
frames(5)
expect(not first "obj_helpmenu" and not first "obj_pause".game_paused and shot.x > x, "and out, without a pause")

-- By pad.
pad.connect(0, "PS4 Controller")
frames(2)
for _, button in ipairs{"select", "down", "face1"} do
  pad.press(0, button)
  frames(2)
end
help = first "obj_helpmenu"
expect(help and help.help_current == 1 and help.help_selected, "a pad opens a page")
local flashlight = global.flashlight
pad.press(0, "face2")
frames(2)
expect(not help.help_selected and global.flashlight == flashlight, "its way back isn't the flashlight's switch here")
pad.press(0, "select")
frames(2)
expect(not first "obj_helpmenu", "and closes the help")
