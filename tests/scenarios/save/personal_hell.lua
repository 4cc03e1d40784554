-- A save made in the personal hell carries the way out of it.
local games = require "saved_games"
require("main_menu").open()

-- As the screen after a death does it.
local function load_after_death(path, healed)
  global.game_last_save_file = path
  go "rm_menu_deathScreen"
  if healed then global.personal_return, global.stats_time_personal = true, 50 end
  wait_until(function()
    key.press "enter"
    frames()
    return room() ~= "rm_menu_deathScreen"
  end, 1000)
  frames(3)
end

-- The way back into a level: its place, and not the one that a death would lead to.
go "rm_hall"
frames(10)
first("obj_Player").e_name = "!Remembered"
global.stats_time_total = 100
local way_out = games.save(10)
write("personal.hell", way_out)

local function make_level()
  if not first "obj_controller" then create("obj_controller", 100, 100) end
  frames(10)
end
go "rm_level_personalHell"
make_level()
global.level_personal_hell_width = 1600
local in_hell = games.save(1)
expect(json(in_hell)[1].personal_hell_memories == way_out:sub(1, -2), "the save holds the whole way out")

write("personal.hell", "of another game")
load_after_death "save/nocthera_progress1.nsave"
expect(room() == "rm_level_personalHell" and read "personal.hell" == way_out:sub(1, -2), "loading brings it back")
expect(#boxes() == 0, "the hell goes on")

load_after_death("personal.hell", true)
expect(room() == "rm_hall" and first("obj_Player").e_name == "!Remembered", "out of the hell")
expect(not exists "personal.hell", "the way is taken once")
expect(log():find "LOAD_PERSONAL_HELL" and global.stats_time_personal == 0, "the time there counts")

-- Without memories an older file would lead into another game.
global.personal_return, global.personal_points = true, 50
write("save/nocthera_progress2.nsave",
  (in_hell:gsub('"personal_hell_memories":".-[^\\]"', '"personal_hell_memories":""')))
write("personal.hell", "of another game")
load_after_death "save/nocthera_progress2.nsave"
expect(room() == "rm_level_personalHell" and not exists "personal.hell", "there is no way out of this one")
expect(table.concat(global.game_events_log, " "):find "personal_hell_memory_lost", "and the game knows")
expect(not global.personal_return and global.personal_points == 0, "the mind that healed was that of another game")

-- The same while it is saved: two lines are no way out.
make_level()
write("personal.hell", "two\nlines")
expect(json(games.save(3))[1].personal_hell_memories == "", "a damaged way out isn't carried on")
