-- The new core is entered from the game and left again, and the player's saved game stays as it was.
local preferences, autosave = "config/nocthera_preferences.nconf", "save/nocthera_auto.nsave"
local old = "a game of many evenings"
local legacy = {"obj_controller", "obj_Player", "obj_legacy_wall", "obj_checkbox", "obj_menu"}

local function expect_new_core(how)
  expect(room() == "rm_newcore_test", how .. ": the test room, not " .. room())
  for _, type in ipairs(legacy) do expect(count(type) == 0, how .. ": no " .. type) end
  expect(count "obj_wall" > count "obj_wall_low" and count "obj_material" > 0, how .. ": walls and floors of its own")
  expect(not global.game_freeze and not global.sequence_enabled, how .. ": the world moves")
  expect(global.camera_w == 320 and global.camera_h == 180, how .. ": its view")
  frames(60)
  expect(read(autosave) == old, how .. ": the saved game is the player's")
end

start{files = {[preferences] = "[Misc]\nNew Core Test=\"1\"\n", [autosave] = old}}
wait_until(function() return room() ~= "rm_loading" end, 600)
frames(3)
expect_new_core "by the preference"
console "uncore"
frames(3)
expect(room() == "rm_menu_main" and global.camera_h == 240, "out again")
expect(read(preferences):find "New Core Test=\"?0", "the next start leads to the game that players know")

-- Out of a level that stands still in the middle of a scene.
go "rm_hall"
frames(30)
write(autosave, old)
key.press "escape"
frames(5)
global.game_freeze, global.sequence_enabled = true, true
answer_questions(true)
console "core"
frames(3)
expect_new_core "by the console"
expect(global.gamemode_arcade and global.gamemode_custommap, "both questions were answered yes")
expect(read(preferences):find "New Core Test=\"?1", "the next start leads here, too")
screenshot "new_core.png"

console "uncore"
frames(3)
go "rm_hall"
frames(10)
write(autosave, old)
activate(create("ent_console", 0, 0, {e_command = "core"}))
frames(3)
expect_new_core "by the console of a map"
