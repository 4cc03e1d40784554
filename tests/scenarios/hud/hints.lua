-- One hint at a time teaches the controls, until the player has learned them.
require("main_menu").open()
go("rm_hall")
frames(60)
local level = first("obj_controller")
local knife, fireball, use, panic, nothing = 4, 7, 3, 0, -1
local play = 128  -- frames of 32 pictures

level.hint_fireball, level.hint_knife = true, true
frames(1)
expect(level.hint_current == knife, "the knife comes before the fireball")
frames(play + 20)
level.hint_run = true
frames(1)
expect(level.hint_current == 19, "running comes before both")
level.hint_run = false
frames(3 * play - play - 22)
expect(not global.learn_attack_knife, "the interrupted hint hasn't started anew")
level.hint_interact = true
frames(1)
expect(global.learn_attack_knife and not level.hint_knife, "after three plays the knife is learned")
level.hint_interact = true
frames(1)
expect(level.hint_current == fireball, "then the fireball has its turn, before the use key")
frames(3 * play)
expect(global.learn_attack, "and is learned, too")

-- Who finds another knife needs no lesson.
level.hint_knife, level.hint_interact = true, true
frames(1)
expect(level.hint_current == nothing and not level.hint_knife, "what is learned passes in a frame without a hint")
level.hint_interact = true
frames(1)
expect(level.hint_current == use, "then the use key shows")
frames(1)
expect(level.hint_current == nothing, "for as long as somebody asks for it")

global.config_hints, level.hint_plasma = false, true
frames(4 * play)
expect(level.hint_current == nothing and not global.learn_attack_plasma, "nobody learns from hints that are off")
global.config_hints, global.player_infected = true, true
frames(1)
expect(level.hint_current == panic, "an infected player sees how to break free first")
global.player_infected = false

-- A new player sees the use key at the first thing to pick up, though everything else is learned on the same way.
require("main_menu").open()
global.config_controls = 2
go "rm_level_intro"
frames(30)
key.hold "d"
wait_until(function() return first "obj_Player".x > 486 end, 600)
expect(first "obj_controller".hint_current == use, "the use key at the plant")
