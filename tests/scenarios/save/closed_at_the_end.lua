-- Whoever closes the game when a level is won, or the story, has won it.
local function close_and_come_back()
  stop()
  require("main_menu").open{keep = true}
end

for moment, frames_later in pairs{["as it fades"] = 1, ["behind its figures"] = 500} do
  local player = require("hall").open()
  global.level_next, global.inventory_plasma = "rm_level_cave", true
  create("obj_changelevel", player.x, player.y)
  wait_until(function() return first "obj_controller".level_completed end, 60)
  frames(frames_later)
  close_and_come_back()
  local saved = json(read "save/nocthera_auto.nsave")[1]
  expect(saved.room == "rm_level_cave" and saved.inventory_plasma, moment .. " the next level is saved: " .. saved.room)
end

for _, film in ipairs{"rm_level_outro", "rm_credits"} do
  require("main_menu").open()
  go(film)
  frames(60)
  expect(service "ACHIEVEMENT_THEEND" == 0, "it has yet to end")
  close_and_come_back()
  expect(service "ACHIEVEMENT_THEEND" == 1, "the story was over in " .. film)
end
