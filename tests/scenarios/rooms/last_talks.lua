-- Whoever comes to the last talks wounded and out of her mind hears them out all the same: nothing of the fight lies on the
-- picture, no line blinks, and a face tells who speaks.
local hall = require "hall"

require("main_menu").open{seed = 3}
global.config_controls = 2

local function hud_is_shown() return global.gui_hud == true or global.gui_hud == 1 end
local function open_talk()
  for _, talk in ipairs(all "ent_dialogue") do
    if talk.e_progress and talk.e_diag_skip then return talk end
  end
end

-- Turns pages until `done`, and answers whose faces were seen.
local function listen(done)
  local faces, blinks, lines, is_clear = {}, 0, 0, true
  wait_until(open_talk, 600)
  for _ = 1, 400 do
    if done() then break end
    key.press "enter"
    for _ = 1, 3 do
      frames(1)
      local talk = open_talk()
      if talk then
        faces[talk.e_portrait] = true
        is_clear = is_clear and not hud_is_shown() and global.player_sanity > 20 and global.player_health > 50
      elseif not done() then
        blinks = blinks + 1
      end
    end
    lines = lines + 1
  end
  expect(is_clear, "neither HUD nor wounds nor panic")
  expect(lines > 20 and blinks == 0, "one line follows the other without a blink")
  return faces
end

local function enter(level, x, y)
  go(level)
  frames(30)
  global.player_sanity, global.player_health, global.player_toxins = 12, 15, 15
  hall.stand_at(x, y)
end

enter("rm_level_organ", 480, 400)
key.hold "w"
wait_until(function() return global.sequence_enabled end, 200)
key.release "w"
local function sees_the_way_home() return named "HomeSeen".e_timer_delay > 0 end
local faces = listen(sees_the_way_home)
expect(faces.spr_portrait_Zoz and faces.spr_portrait_Abel, "she and Abel")
wait_until(function() return not global.sequence_enabled end, 400)
frames(5)
expect(hud_is_shown(), "the HUD comes back with the keys")

global.storage02 = 1
enter("rm_level_final", 490, 560)
faces = listen(function()
  local talk = open_talk()
  return talk and talk.e_text_line0 == 315
end)
for _, name in ipairs{"Zoz", "Claudia", "Dismas", "Gestas"} do
  expect(faces["spr_portrait_" .. name], name .. " is seen speaking")
end
expect(not faces[""], "nobody speaks without a face")
