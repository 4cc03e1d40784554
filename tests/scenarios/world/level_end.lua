-- Between two levels: a film with its sounds, then the figures until the player goes on. Observers learn that the
-- level is finished, although the film keeps them asleep.
require("main_menu").open{files = {["config/nocthera_preferences.nconf"] = "[Special Settings]\nTrack Entities=3\n"}}

local function finish_level()
  go("rm_hall")
  frames(5)
  local player = first("obj_Player")
  create("ent_observer", 1000, 700, {e_observed_event = 12, e_activated = true, e_target = "end"})
  create("ent_activator", 1000, 700, {e_name = "end"})
  create("obj_changelevel", player.x, player.y, {next_level = "rm_level_organ"})
  wait_until(function() return first("obj_level_end") end, 60)
end

finish_level()
local heard, known, cues = {}, {}, {8, 1, 2, 4, 6, 3, 5}
local film = first("obj_level_end")
for frame = 1, 336 do
  frames(1)
  for _, cue in ipairs(cues) do
    if not known[cue] and playing("snd_changelevel" .. cue) then
      known[cue], heard[#heard + 1] = true, cue
    end
  end
  if frame == 335 then expect(film.image_index < 42, "the film still runs") end
end
expect(table.concat(heard, " ") == table.concat(cues, " "), "all cues, in their order: " .. table.concat(heard, " "))
expect(film.image_index == 42, "the figures stand after 5.6 seconds")
expect(playing("music_levelEnd") and count("obj_Player") == 0, "the level stands still behind them")
frames(600)
expect(room() == "rm_hall", "they stay until the player goes on")
key.press("enter")
local waited = wait_until(function() return room() == "rm_level_organ" end, 60)
near(waited, 21, 3, "frames until the next level")
expect(not global.game_outside_frame and not playing("music_levelEnd"), "the screen is left as it was")
expect(log():find("LEVEL_FINISHED", 1, true) and not log():find("LEVEL_ABANDONED", 1, true), "the level is finished")
expect((read("entities.log") or ""):find("e_name=end", 1, true), "an observer far away saw it and fired")

-- A skip drops the cues between; two at once leave at once. A maniac sees another film.
global.gamemode_arcade, global.player_maniac_score = true, 20
global.arcade_score = 1234.5
finish_level()
expect(first("obj_level_end").cinematic == "cin_changelevelB", "the film of a maniac")
mouse.press("left")
frames(2)
expect(first("obj_level_end").image_index == 42 and not playing("snd_changelevel5"), "straight to the figures")
global.level_next = "rm_level_nowhere"
key.press("space")
wait_until(function() return room() == "rm_menu_main" end, 60)
