-- Whoever tests a level is strong, unseen and well equipped with a word.
require("main_menu").open()
global.gamemode_arcade = true
go "rm_hall"
frames(10)
local player = first "obj_Player"

-- Three lines of the help.
global.arcade_score = 10000
console "give all"
near(global.arcade_score, 10000 - 6666, 5, "one mark")
expect(global.inventory_shaft == 25 and global.inventory_sorcery == 15, "charges")
expect(global.inventory_key_steel and global.inventory_key_brass and global.inventory_key_copper, "three keys")
expect(global.mod_teleport == 2 and global.mod_fireball == 2 and global.mod_plasma == 2, "all modifiers")
expect(global.inventory_map and global.mod_melee_needles, "the map, and all weapons")
console "test kit 1"
expect(global.mod_teleport == 0 and global.mod_melee_needles and global.inventory_shaft == 25, "a kit lowers modifiers only")
console "clear inventory"
expect(not global.inventory_melee and global.inventory_shaft == 0 and not global.inventory_key_steel, "nothing left")

-- A hunter forgets the player.
local hunter = create("obj_monster_wandering", player.x + 60, player.y)
hunter.on_alert = true
frames(30)
expect(hunter.on_alert, "it hunts")
console "notarget"
expect(not hunter.on_alert, "forgotten")
frames(60)
expect(not hunter.on_alert, "for good")
console "god"
console "kill all"
expect(not first "obj_enemy" and global.stats_kills == 1, "killed by the player")

-- Through the wall and back.
global.config_controls = 2
player.x, player.y = 100, 400
frames(2)
local function walk(key_name, time)
  key.hold(key_name)
  frames(time)
  key.release(key_name)
  frames(2)
end
walk("a", 120)
local wall = player.x
console "noclip"
walk("a", 60)
expect(player.x < wall - 16, "through the wall")
walk("d", 90)
expect(player.x > wall, "and back")
console "noclip"
global.player_health = 0
global.cheat_godmode = false
console "noclip"
expect(not global.cheat_noclip, "not for the dead")
console "god"
frames(2)

console "quad"
frames(2)
expect(global.rune_quad and first "obj_controller".quadSeconds < -999999990, "a rune for good")
console "quad"
expect(not global.rune_quad and first "obj_controller".quadSeconds == 0, "and gone")
console "speed"
console "super speed"
expect(global.player_speed_multiplier == 1, "one speed ends the other")

-- Only music is left; the player's volumes are safe from a crash.
global.config_sound, global.config_voice = 0.7, 0.6
console "config save"
console "music"
expect(global.config_sound == 0 and read "config/nocthera_preferences.nconf":find("0.7", 1, true), "silence")
go "rm_hall"
frames(5)
near(global.config_sound, 0.7, 0.001, "the next level is heard again")
console "music"
console "music"
near(global.config_voice, 0.6, 0.001, "twice changes nothing")

-- The arcade's events begin at a word; the story knows none.
create("obj_monster_wandering", 300, 300)
console "lanterns"
frames(3)
expect(first "obj_monster_lantern" and first "obj_scriptedSequence".scene[3] == 1, "they take a monster's place")
console "deathrun +"
expect(global.gamemode_deathrun == 1, "one lap more")
global.gamemode_arcade = false
console "deathrun +"
expect(global.gamemode_deathrun == 1, "not in the story")
expect(table.concat(boxes(), "\n"):find('Command "deathrun +" not available in story mode!', 1, true), "which tells so")
