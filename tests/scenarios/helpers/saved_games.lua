-- Saves and loads games the way a player does.
local press = require "press"
local saved_games = {}

function saved_games.file(slot) return "save/nocthera_progress" .. slot .. ".nsave" end

-- Answers the file's text.
function saved_games.save(slot)
  global.game_freeze, global.game_save_slot, global.game_save_block = true, slot - 1, true
  wait_until(function() return not global.game_save_block end, 100)
  return read(saved_games.file(slot))
end

-- From the pause menu, whose list begins with the autosave if there is one. The first frames of the level have passed then.
function saved_games.load(slot)
  press("escape", "down", "enter")
  for _ = exists "save/nocthera_auto.nsave" and 1 or 2, slot do
    key.press "down"
    frames()
  end
  key.press "enter"
  wait_until(function() return global.game_loading_progress end, 5)
  frames(3)
end

-- From the main menu of a new start of the program: the first in the list.
function saved_games.load_after_a_new_start()
  require("main_menu").open{keep = true}
  press("enter", "down", "enter", "enter")
  wait_until(function() return not room():find "^rm_menu" end, 60)
end

-- Into the personal hell, straight to its heart, and back. Whatever `there` does happens in front of the heart.
function saved_games.lose_the_mind_and_come_back(there)
  global.player_sanity = 0
  wait_until(function() return room() == "rm_level_personalHell" end, 300)
  frames(5)
  local player, heart = first "obj_Player", first "obj_personal_heart"
  player.x, player.y, player.xx, player.yy = heart.x - 60, heart.y + 50, heart.x - 60, heart.y + 50
  frames(3)
  if there then there() end
  key.press "enter"
  wait_until(function() return room() ~= "rm_level_personalHell" end, 400)
  frames(3)
end

return saved_games
