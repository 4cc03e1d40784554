-- The pause holds a level, whoever asks for it, and lets it go on as it was.
local press = require "press"
require("main_menu").open()
local function enter_level()
  go "rm_hall"
  frames(5)
  return first "obj_pause"
end

local pause = enter_level()
local shot = create("obj_fireball", 400, 300, {speed = 1})
local player = first "obj_Player"
local monster = create("obj_monster_wandering", player.x - 150, player.y, {direction = 0})
local function walks()
  local x, y = monster.x, monster.y
  frames(30)
  return monster.x ~= x or monster.y ~= y
end
expect(walks(), "a monster comes for the player")
press "escape"
local x = shot.x
expect(not walks(), "it stands")
expect(pause.game_paused and global.game_freeze and playing "music_pause", "the level is paused")
frames(20)
expect(shot.x == x and count "obj_fireball" == 0, "shots stand still")
expect(not playing "snd_menu_back", "it opens without a sound of its own")
press "escape"
frames(5)
expect(not pause.game_paused and not global.game_freeze and not playing "music_pause", "it goes on")
expect(shot.x > x and walks(), "so do the shot and the monster")

-- Not over what Escape closes, and not into a save.
global.gui_save = true
press "escape"
expect(not pause.game_paused, "the save menu comes first")
global.gui_save = false
global.game_save_block = true
leave_window()
frames()
expect(not pause.game_paused, "a save isn't cut in two")
global.game_save_block = false
frames()
expect(pause.game_paused, "but then the level waits for who has left")

-- A save that the console asks for during the pause doesn't thaw the level.
global.game_save_slot, global.game_save_block = 9, true
wait_until(function() return not global.game_save_block end, 120)
frames(5)
expect(pause.game_paused and global.game_freeze, "the level is still frozen after the save")
press "escape"

-- A level that has only just begun pauses as soon as it can.
go "rm_hall"
leave_window()
frames(5)
expect(first "obj_pause".game_paused, "left while the level began")

-- Nothing of it follows the player into another room, nor can a save be asked for there.
go "rm_menu_main"
frames(2)
activate(create("ent_save", 0, 0))
frames()
expect(not global.game_freeze and not global.game_save_block, "the menu runs")

-- Who is losing an arcade run can't flee.
global.gamemode_arcade, global.gamemode_deathrun = true, 8
pause = enter_level()
for _, case in ipairs{{infected = true, leads_to = "rm_hall"}, {infected = false, leads_to = "rm_menu_main"}} do
  global.player_infected = case.infected
  press("escape", "up")
  key.press "enter"
  frames()
  expect(playing "snd_menu_error" == case.infected, "the error sound: " .. tostring(case.infected))
  frames(2)
  expect(room() == case.leads_to, "Exit leads to " .. case.leads_to)
  if case.infected then press("down", "escape") end
end

-- Who has won a level can no longer leave it for the menu and lose it.
for _, exit in ipairs{"obj_changelevel", "obj_arcadeVoid"} do
  pause = enter_level()
  create(exit, first("obj_Player").x, first("obj_Player").y)
  frames(5)
  press "escape"
  expect(not pause.game_paused, exit .. " leads on")
end
