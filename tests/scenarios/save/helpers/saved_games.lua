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

-- From the pause menu, whose list begins with the autosave. The first frames of the level have passed then.
function saved_games.load(slot)
  press("escape", "down", "enter")
  for _ = 1, slot do
    key.press "down"
    frames()
  end
  key.press "enter"
  wait_until(function() return global.game_loading_progress end, 5)
  frames(3)
end

return saved_games
