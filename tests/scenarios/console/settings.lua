-- Settings at a word, without a menu.
local works = require("answers").works
require("main_menu").open()
expect(global.config_track_entities == 0, "nobody is tracked")
expect(not works "music", "a menu has no level to silence")

-- Asking for what is in force ends it. The file tells when it was written.
local function log_says(...) return read "entities.log":find(table.concat({...}, "\n") .. "\n$") end
works "track entities file"
works "track entities screen"
expect(global.config_track_entities == 2 and log_says "ENABLING", "from now on on the screen")
works "track entities screen"
expect(global.config_track_entities == 0 and log_says "ENABLING", "no more, and the file wasn't asked")
works "tr ent"
works "tr ent d"
expect(log_says("ENABLING", "ENABLING", "DISABLING"), "both")

go "rm_hall"
frames(3)
works "hud hd"
expect(global.config_hud == 6 and works "hud hd" and global.config_hud == 7 and works "hud" and global.config_hud == 0, "HUDs")
works "zoom hard"
works "zoom out"
works "zoom reset"
expect(global.camera_w == 320 and global.camera_w_hard_zoom == 2, "the hard zoom is something else")
for _ = 1, 9 do expect(works "zoom in", "nearer") end
expect(not works "zoom in" and global.camera_w == 32, "near enough")
works "click 3"
works "click off"
expect(global.interaction_dialoguess_delay == 90 and not first "obj_gamecontroller".auto_click_enabled, "the delay stays")

-- A typed line that lets one repeat the last one isn't the last one.
local function type(line)
  key.press "f3"
  frames()
  key.text(line)
  frames()
  key.press "enter"
  frames(4)
end
type "Yes"
type "quick command"
expect(global.console_command_list[#global.console_command_list] == "yes", "it repeats yes")
