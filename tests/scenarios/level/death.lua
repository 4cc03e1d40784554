-- When only the mind gives way, the player wakes in the personal hell; every other death is one.
require("main_menu").open()
go("rm_hall")
frames(5)
global.observer_storage = 0
global.player_sanity = 0
frames(202)
expect(room() == "rm_hall", "the death takes its time")
frames(1)
expect(room() == "rm_level_personalHell", "then the personal hell begins")
expect(global.personal_times == 1 and global.player_sanity == 1, "for the first time")
expect(json(read("personal.hell"))[1].player_sanity == 1, "the way back is kept")
expect(global.game_last_save_file == "save/nocthera_auto.nsave", "but never offered as a save")
expect(not log():find("LEVEL_ABANDONED", 1, true), "the level isn't over")

go("rm_hall")
frames(5)
global.player_health, global.player_sanity = 0, 0
frames(201)
expect(room() == "rm_menu_deathScreen", "a body that dies as well leads to the death screen")
expect(global.death_type == 3 and service("STAT_DEATH_PHYS") == 1, "as a physical death")
expect(service("STAT_DEATH") == 2 and service("STAT_DEATH_PSY") == 1, "one of two")

-- God mode undoes a deadly blow, and the next real death is heard again.
global.player_health, global.player_sanity = 100, 100
go("rm_hall")
frames(5)
global.cheat_godmode, global.player_toxins = true, 0
frames(2)
expect(global.player_toxins == 100, "god mode revives")
global.cheat_godmode, global.player_toxins = false, 0
frames(1)
expect(service("STAT_DEATH_TOXIC") == 1, "a death after that counts")

-- So does a map that fills the meters again: the next death takes its whole time.
global.player_toxins = 100
go("rm_hall")
frames(5)
global.player_health = 0
frames(60)
global.player_health = 100
frames(1)
local level = first "obj_controller"
expect(level.timerToDeath == 100 and level.bloodscreen_scaleA == 0, "the death is taken back")

-- The lantern's catch leaves the meters alone.
global.player_toxins = 100
go("rm_hall")
frames(5)
global.lantern_death = true
frames(41)
expect(room() == "rm_menu_deathScreen" and global.player_health == 100, "the lantern takes the player away")
expect(service("STAT_DEATH_LANT") == 1 and service("STAT_DEATH") == 5, "and counts alone")
