-- The ways from the title into a game.
local press = require "press"
local function open_menu(options)
  options = options or {}
  options.args = {"-nologo"}
  start(options)
  wait_until(function() return room() == "rm_menu_main" end, 900)
  frames(3)
end
local function logged(event)
  for _, line in ipairs(global.game_events_log) do
    if line == event then return true end
  end
end

-- The title hears only Enter.
open_menu()
press("up", "escape")
expect(not playing "snd_menu_switch" and not playing "snd_menu_back", "nothing to choose on the title")
press("enter")
expect(playing "snd_menu_select", "the main page opens")

-- New Game is highlighted, then Easy. The last game leaves no trace in the new one.
global.stats_kills_total, global.achiev_stat_Magic, global.learn_run, global.storage07 = 7, true, true, 3
global.game_last_save_file, global.stats_100percent_kills = "save/nocthera_auto.nsave", false
press("enter", "down", "down", "down")
key.press "enter"
frames()
expect(playing "sound_FX_lowboom", "a game begins with its own sound")
key.press "up"
local fade = wait_until(function() return room() == "rm_level_intro" end, 40)
near(fade, 20, 2, "frames that the fade takes")
expect(global.difficulty == 4 and not global.gamemode_arcade and logged "new_game_started", "a campaign on Nightmare!")
expect(global.stats_kills_total == 0 and not global.achiev_stat_Magic and not global.learn_run and global.storage07 == 0
       and global.game_last_save_file == "" and global.stats_100percent_kills, "everything is new")

-- Back in the menu: a random run in the arcade is always played on Normal. A campaign after it isn't random.
go "rm_menu_main"
frames(3)
press("enter", "up", "enter", "down", "down", "left")
expect(global.gamemode_randomrun, "random run is on")
press("up", "up", "enter")
local workshop = first "obj_workshop_button"
mouse.move(workshop.x + 4, workshop.y + 4)
mouse.press "left"
wait_until(function() return room() == "rm_level_intro" end, 40)  -- whatever is clicked meanwhile
expect(global.difficulty == 2 and global.gamemode_randomrun and global.gamemode_arcade and logged "default_run_started",
       "a random run")
go "rm_menu_main"
frames(3)
press("enter", "enter", "enter")
wait_until(function() return room() == "rm_level_intro" end, 40)
expect(global.difficulty == 1 and not global.gamemode_randomrun and not global.gamemode_arcade, "an ordinary campaign")

-- What the menu plays depends on the day and on the player's taste.
local preferences = "config/nocthera_preferences.nconf"
local classic = {[preferences] = "[Misc]\nFirst Game Run=0\nMenu Style=0\n"}
open_menu{date = "2026-12-24 12:00", files = classic}
expect(playing "music_menuNewYear", "Christmas")
local button = first "obj_menu_style_button"
mouse.move(button.x + 4, button.y + 4)
mouse.press "left"
frames(3)
expect(playing "music_specialTamsel" and not playing "music_menuNewYear", "the other style")
expect(read(preferences):find 'Menu Style="?1', "the style is kept")
open_menu{date = "2026-06-01 12:00", files = classic}
expect(playing "music_menu", "an ordinary day")
open_menu{date = "2026-10-25 12:00"}
expect(playing "music_specialOrvane" and not first "obj_menu_style_button".visible, "the anniversary has its own look")
