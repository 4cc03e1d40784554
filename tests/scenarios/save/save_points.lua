-- Where the game can be saved: at sigils, where map makers want it, and in zones that do it by themselves.
local games = require "saved_games"
local press = require "press"
require("main_menu").open()
go "rm_hall"
frames(10)
local player = first "obj_Player"
local function saved() return wait_until(function() return not global.game_save_block end, 100) end

-- A sigil offers its menu; the world stands still behind it.
local sigil = create("obj_sigil", player.x, player.y + 4)
frames(3)
expect(global.current_sigil, "the player stands on a sigil")
press "enter"
expect(global.gui_save and global.game_freeze and playing "snd_menu_select", "the menu is open")
press("up", "up", "escape")
expect(not global.gui_save and not global.game_freeze and playing "snd_menu_back", "Escape closes it")
expect(global.gui_save_slot == 8, "from the first slot it goes up to the way back and the last slot")
for slot = 1, 9 do expect(not exists("save/nocthera_progress" .. slot .. ".nsave"), "nothing was written") end

press("enter", "down", "down", "down", "down", "enter")
expect(not global.gui_save and global.game_save_block and player.player_sigil_buff == 2, "the third slot")
saved()
expect(exists "save/nocthera_progress3.nsave", "has its file")
expect(json(read "save/nocthera_progress3.nsave")[1].player_sigil_buff == 2, "which knows of the protection")
expect(not global.game_freeze, "play goes on")
frames(100)
expect(player.player_sigil_buff > 0, "protected for a while")
frames(25)
expect(player.player_sigil_buff == 0, "for two seconds")

-- Who dies over it finds the world running again.
press "enter"
global.player_health = 0
frames(2)
expect(not global.gui_save and not global.game_freeze, "death closes the menu")
global.player_health = 100
frames(2)
destroy(sigil)
frames(2)
expect(not global.current_sigil, "no sigil, no menu")

-- A map opens it anywhere, and the world goes on. Enter picks a row and nothing else.
local entity = create("ent_save", player.x, player.y + 100, {e_autosave = false})
frames(2)
activate(entity)
expect(global.gui_save and not global.game_freeze, "the menu of a map")
local scheme, row = global.config_controls, global.gui_save_slot
global.config_controls, global.inventory_sorcery = 0, 1
key.press "s"
frames()
expect(global.gui_save_slot == (row + 1) % 10 and global.inventory_sorcery == 1, "a key of the menu costs no spell")
global.config_controls, global.inventory_sorcery = scheme, 0
global.gui_save_slot = 9
key.press "enter"
frames()
expect(not global.gui_save and not global.interaction, "the key that closes it uses nothing")

-- Or saves by itself, a moment later.
frames(15)
entity.e_autosave = true
global.player_toxins = 0
activate(entity)
expect(not global.game_save_block, "not for who is dying")
entity.e_ignorehealth = true
activate(entity)
expect(global.game_save_block and global.game_freeze, "unless the map insists")
global.player_toxins = 100

-- A slot that is chosen meanwhile has to wait.
entity.e_autosave = false
activate(entity)
global.gui_save_slot = 6
press "enter"
expect(global.gui_save and global.game_save_slot == -1 and playing "snd_menu_error", "one save after another")
saved()
key.press "enter"
frames()
expect(not global.gui_save and global.game_save_slot == 6, "now it is the slot's turn")
saved()

-- Zones wait until the player may use them, and then save once.
local zone = create("obj_trigger_autosave", player.x - 16, player.y - 16, {e_allowplayer = false})
local arcade = create("obj_trigger_autosave", player.x - 16, player.y - 16, {f_gamemode_story = false})
frames(3)
expect(not global.game_save_block and #all "obj_trigger_autosave" == 1, "one isn't for the campaign, one must wait")
zone.e_allowplayer = true
frames(2)
expect(global.game_save_block and global.game_save_slot == -1 and count "obj_trigger_autosave" == 0, "then it saves")
saved()
frames(50)
expect(not global.game_save_block, "once")

-- The logo over a level's beginning holds it like a scene. It doesn't come back, so nobody would end that.
create("obj_gamelogo", 0, 0)
frames(20)
expect(global.sequence_enabled, "the logo is shown")
expect(json(games.save(5))[1].sequence_enabled == false, "but the save knows of no scene")

-- A zone at the level's very beginning saves the whole level, too: nothing falls asleep meanwhile.
go "rm_hall"
frames()
player = first "obj_Player"
create("obj_item", player.x - 400, player.y)
create("obj_trigger_autosave", player.x - 16, player.y - 16)
frames(2)
expect(global.game_save_block and global.game_freeze, "it is touched at once")
saved()
expect(json(read "save/nocthera_auto.nsave")[2].rm_hall_instances.item_num == 1, "the far item is saved")

-- The level may end behind the menu.
activate(create("ent_save", player.x, player.y + 100, {e_autosave = false}))
expect(global.gui_save, "the menu is open")
go "rm_menu_main"
expect(not global.gui_save, "it doesn't lie before the main menu")

-- Whoever closes the game at once has saved all the same.
go "rm_hall"
frames(10)
global.game_freeze, global.game_save_slot, global.game_save_block = true, 6, true
frames(2)
console "quit"
wait_until(function() return not running() end, 60)
expect(exists "save/nocthera_progress7.nsave", "it was written before the end")
