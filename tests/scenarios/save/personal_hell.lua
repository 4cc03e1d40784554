-- A save made in the personal hell carries the way out of it.
start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 900)

local function save(slot)
  global.game_freeze, global.game_save_slot, global.game_save_block = true, slot, true
  wait_until(function() return not global.game_save_block end, 100)
  return read("save/nocthera_progress" .. slot + 1 .. ".nsave")
end
-- As the screen after a death does it.
local function load(path)
  global.game_last_save_file = path
  go "rm_menu_deathScreen"
  wait_until(function()
    key.press "enter"
    frames()
    return room() ~= "rm_menu_deathScreen"
  end, 1000)
  frames(3)
end

-- The way back into a level: its place, and not the one that a death would lead to.
go "rm_entitytest"
frames(10)
first("obj_Player").e_name = "!Remembered"
global.stats_time_total = 100
local way_out = save(9)
write("personal.hell", way_out)

local function make_level()
  if not first "obj_controller" then create("obj_controller", 100, 100) end
  frames(10)
end
go "rm_level_personalHell"
make_level()
global.level_personal_hell_width = 1600
local in_hell = save(0)
expect(json(in_hell)[1].personal_hell_memories == way_out:sub(1, -2), "the save holds the whole way out")

write("personal.hell", "of another game")
load "save/nocthera_progress1.nsave"
expect(room() == "rm_level_personalHell" and read "personal.hell" == way_out:sub(1, -2), "loading brings it back")
expect(#boxes() == 0, "the hell goes on")

global.personal_return, global.stats_time_personal = true, 50
load "personal.hell"
expect(room() == "rm_entitytest" and first("obj_Player").e_name == "!Remembered", "out of the hell")
expect(not exists "personal.hell", "the way is taken once")
expect(log():find "LOAD_PERSONAL_HELL" and global.stats_time_personal == 0, "the time there counts")

-- Without memories an older file would lead into another game.
global.personal_return = false
write("save/nocthera_progress2.nsave", (in_hell:gsub('"personal_hell_memories":".-[^\\]"', '"personal_hell_memories":""')))
write("personal.hell", "of another game")
load "save/nocthera_progress2.nsave"
expect(room() == "rm_level_personalHell" and not exists "personal.hell", "there is no way out of this one")
expect(table.concat(global.game_events_log, " "):find "personal_hell_memory_lost", "and the game knows")

-- The same while it is saved: two lines are no way out.
make_level()
write("personal.hell", "two\nlines")
expect(json(save(2))[1].personal_hell_memories == "", "a damaged way out isn't carried on")
