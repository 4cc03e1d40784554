-- Whoever wants the game saved freezes the world and waits; the level wakes everything and writes.
require("main_menu").open()
go("rm_hall")
frames(10)

local function ask_for_save(slot)
  global.game_freeze, global.game_save_slot, global.game_save_block = true, slot, true
end
local level = first("obj_controller")

create("obj_item", 60, 100)
frames(2)
ask_for_save(9)
frames(41)
expect(count("obj_item") == 1, "what slept far away is awake when the file is written")
frames(1)
expect(exists("save/nocthera_progress10.nsave"), "the console's slot has its file")
expect(global.game_freeze, "the world still stands still")
frames(1)
expect(not global.game_freeze and not global.game_save_block, "after 43 frames play goes on")
expect(level.term_game_saved, "and the player is told")
expect(service("STAT_SAVES") == 1 and global.achiev_stat_saveOnce, "the save counts")
expect(global.game_last_save_file == "save/nocthera_progress10.nsave", "and is the one to load after a death")

-- A folder in the file's place: the disk refuses.
frames(300)
write("save/nocthera_progress3.nsave/in_the_way", "")
local player = first "obj_Player"
create("obj_sigil", player.x, player.y)
frames(3)
global.gamemode_deathrun = 4
ask_for_save(2)
frames(43)
expect(log():find("save/nocthera_progress3.nsave", 1, true), "the player learns which file couldn't be written")
expect(#boxes() == 1 and boxes()[1]:find("^ERROR!"), "in a box, whatever the preferences say")
expect(not level.term_game_saved and not level.game_save_progress, "nobody claims that the game was saved")
expect(service("STAT_SAVES") == 1, "it doesn't count")
expect(count "obj_sigil" == 1, "and a sigil that serves once has yet to serve")
expect(global.game_last_save_file == "save/nocthera_progress10.nsave", "the older save is still the last one")
frames(5)
expect(not global.game_freeze, "and play goes on")
ask_for_save(4)
frames(43)
expect(count "obj_sigil" == 0, "it has served once the game is saved")
expect(json(read "save/nocthera_progress5.nsave")[2].rm_hall_instances.sigil_num == 0, "and a load doesn't bring it back")

-- From the tenth lap of a deathrun on, death takes the saves of that run, and only those. A players' map that is as hard is
-- a run of its own, with the maps that follow it.
local function save_of(lap, map, first_map)
  local names = ',"gamemode_custommap":true,"custommap_name":"%s","entry_custommap_name":"%s"'
  return ('[{"gamemode_deathrun":%d%s},{}]'):format(lap, map and names:format(map, first_map) or "")
end
local saves = {  -- whether they stay after a death in the arcade, and in the second map of a chain
  auto = {save_of(10), false, true}, progress1 = {save_of(0), true, true}, progress2 = {"no save at all", true, true},
  progress4 = {save_of(3), false, true}, progress10 = {save_of(10), true, true},  -- there are nine slots
  progress6 = {save_of(10, "one.tmj", ""), true, false}, progress7 = {save_of(10, "three.tmj", "one.tmj"), true, false},
  progress8 = {save_of(10, "two.tmj", ""), true, true},
}
for run, on_map in ipairs{false, true} do
  global.player_health = 100
  go "rm_hall"
  frames(10)
  for file, save in pairs(saves) do write("save/nocthera_" .. file .. ".nsave", save[1]) end
  global.gamemode_arcade, global.gamemode_deathrun, global.gamemode_custommap = true, 10, on_map
  if on_map then global.custommap_name, global.entry_custommap_name = "two.tmj", "one.tmj" end
  global.player_health = 0
  frames(1)
  for file, save in pairs(saves) do
    local stays = save[run + 1]
    expect(exists("save/nocthera_" .. file .. ".nsave") == stays, ("run %d, %s stays: %s"):format(run, file, stays))
  end
end
global.gamemode_custommap, global.custommap_name, global.entry_custommap_name = false, "", ""

-- What has ended a level may do so only once: a save of that moment could never be ended again. Whom it has killed would
-- die after each load.
global.gamemode_arcade, global.gamemode_deathrun = false, 0
for deed, with in pairs{ent_changelevel = {e_level_next = "rm_hall"}, ent_hurt = {e_dmg = 1000}} do
  global.player_health = 100
  go "rm_hall"
  frames(10)
  write("save/nocthera_auto.nsave", "from before")
  with.e_name = "now"
  create("ent_save", 0, 0, {e_name = "now"})
  create(deed, 0, 0, with)
  activate(create("ent_activator", 0, 0, {e_target = "now"}))
  frames(50)
  expect(read "save/nocthera_auto.nsave" == "from before", "no save in the moment of an " .. deed)
  expect(not global.game_save_block, "and nobody waits for it")
end

-- A map may want it all the same.
global.player_health = 100
go "rm_hall"
frames(10)
write("save/nocthera_auto.nsave", "from before")
create("ent_hurt", 0, 0, {e_name = "now", e_dmg = 1000})
create("ent_save", 0, 0, {e_name = "now", e_ignorehealth = true})
activate(create("ent_activator", 0, 0, {e_target = "now"}))
frames(50)
expect(read "save/nocthera_auto.nsave" ~= "from before", "a save that heeds no health")
