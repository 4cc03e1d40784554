-- The lifetime figures: the highlighted row chooses the group, Enter leads back.
local press = require "press"
require("main_menu").open{display = {640, 480}}
frames(3)
press("enter", "up", "enter", "up", "up", "enter")
screenshot "general.png"
press "up"
screenshot "back.png"
press("down", "enter")
expect(playing "snd_menu_back", "a group is no page of its own")
press("up", "up", "up", "up", "enter")
expect(count "obj_search_button" == 1, "it led back to the arcade page, which also leads to the list of maps")
