-- Saves of other versions and platforms load, too. What they lack stays as the game has it.
local games = require "saved_games"
require("main_menu").open()
global.cheat_notarget = true
go "rm_hall"
frames(10)
local player = first "obj_Player"
for i = 1, 2 do
  create("obj_key_copper", player.x - 100, player.y + 40 * i, {e_name = "key" .. i})
  create("obj_monster_wandering", player.x + 200, player.y + 60 * i, {e_name = "monster" .. i, monster_hp = 30 * i})
  create("ent_dice", player.x, player.y + 100, {e_name = "dice" .. i, e_dice_percent = 12.5})
  create("ent_trigger", player.x, player.y + 200, {image_xscale = 40 * i, image_yscale = 20})
end
frames(3)
global.learn_move, global.storage03 = true, "kept"
local text = games.save(1)
local function room_of(text) return text:match '"},({.*)]' end

-- One letter of the version decides who reads the file, not what comes of it.
write(games.file(2), (text:gsub("v1%.4%.16", "v1.4.15")))
games.load(2)
expect(log():find("Launching the adapter", 1, true), "a file of another version")
expect(global.build_version:find "v1%.4%.16", "the version is this one's again")
local again = games.save(3)
expect(room_of(text) and room_of(text) == room_of(again), "the room is the same to the letter")

-- Without anything that she has learnt it still loads.
local less = text:gsub("v1%.4%.16", "v1.4.15"):gsub('"learn_[%w_]+":[^,{}%[]+,', "")
expect(#less < #text - 200, "much is missing")
write(games.file(2), less)
global.learn_move, global.storage03 = false, "newer"
games.load(2)
local past = global.game_events_log
expect(past[#past] == "fully_loaded_without_critical_errors" and #boxes() == 0, "nothing is wrong")
expect(global.learn_move == false and named("dice2").e_dice_percent == 12.5, "what is missing stays as it was")

-- A file of this version must have everything: what it lacks becomes nothing, and is noted.
write(games.file(2), (text:gsub('"learn_move":true,', "")))
global.learn_move = true
games.load(2)
past = global.game_events_log
expect(global.learn_move == 0 and past[#past - 2] == "global_learn_move_nulling", "a lost global")
