-- The road of a new player: from the first screen home through the wood, saved and loaded on the way, and on to the
-- mansion. All of it with the keys that a player has, and the mouse to fight.
local walker = require "walker"
local walk, use, take = walker.walk, walker.use, walker.take
local function reach(name, frames) wait_until(function() return room() == name end, frames) end
local function press(...)
  for _, name in ipairs{...} do
    key.press(name)
    frames(5)
  end
end
local function without_complaints()
  for _, complaint in ipairs{"ERROR", "can't be", "Can't be", "not found"} do
    expect(not log():find(complaint, 1, true), "nothing in the log says \"" .. complaint .. "\"")
  end
  expect(#boxes() == 0, "no message box")
end

start{seed = 3}
reach("rm_langmenu", 900)
press "enter"
reach("rm_disclaimer", 10)
frames(60)
press "enter"
reach("rm_menu_logo", 200)
press "escape"
reach("rm_menu_main", 10)
frames(30)
press("enter", "enter", "enter")  -- title, New Game, Easy
reach("rm_level_intro", 60)
frames(60)

press "f"
walk(432, 2560, "out of the glade")
walk(400, 2530, "past the torch")
walk(300, 2450, "into the clearing")
walk(224, 2262, "to the shed")
use()
walk(224, 2136, "into the shed")
take()
expect(global.inventory_melee, "the knife is the player's")
walk(224, 2290, "out of the shed")
walk(350, 2400, "across the clearing")
walk(460, 2400, "into the hollow")
expect(exists "save/nocthera_auto.nsave", "whoever dies in the first fight needn't begin anew")
walk(500, 2270, "behind the trees")
walk(735, 2270, "to the lamp that is out")
take()
expect(global.inventory_key_steel, "the first key is the player's")
walk(512, 2270, "back")
walk(512, 1990, "up the path")
walk(408, 1980, "to the gate")
walk(408, 1846, "before the gate")
use()
walk(408, 1760, "into the garden")
walk(440, 1690, "to the sigil on the path")
press("enter", "enter")
wait_until(function() return exists "save/nocthera_progress1.nsave" and not global.game_save_block end, 200)

-- That was enough for one evening. The next one begins where it ended.
press("escape", "up", "enter")
reach("rm_menu_main", 200)
without_complaints()
expect(stop() == 0, "the game ends in good order")
start{args = {"-nologo"}, seed = 3, keep = true}
reach("rm_menu_main", 900)
frames(30)
press("enter", "down", "enter", "down", "enter")  -- Load Game; the autosave stands above the first slot
reach("rm_level_intro", 200)
frames(60)
expect(global.inventory_melee, "the knife was saved")
near(first("obj_Player").y, 1690, 8, "the player stands where the game was saved")
walk(440, 1542, "before the house")
use()
walk(440, 1370, "into the house")
expect(global.storage06 == 1, "the ground floor is the second stage")
walk(250, 1370, "into the library")
take()
expect(global.inventory_key_brass, "the brass key is the player's")
walk(400, 1370, "out of the library")
walk(456, 1190, "before the stairs")
use()
walk(456, 1000, "up the stairs")
walk(456, 828, "into the corridor")
walk(768, 828, "along the corridor")
walk(768, 806, "before the nursery")
use()
walk(768, 680, "into the nursery")
walk(806, 662, "to the key")
take()
expect(global.inventory_key_copper, "the copper key is the player's")
walk(768, 690, "back to the door")
walk(768, 828, "out of the nursery")
walk(488, 828, "along the corridor again")
walk(488, 806, "before the gallery")
use()
walk(488, 550, "through the gallery")
use()
walk(488, 460, "to the feast")
walk(640, 440, "round the table")
walk(640, 230, "past the table")
walk(488, 198, "before the last door")
use()
walk(488, 77, "to the way out")
key.hold("w")
wait_until(function() return first("obj_level_end") ~= nil or room() ~= "rm_level_intro" end, 600)
expect(global.level_next == "rm_level_mansion", "the way leads on to the mansion")
key.release "w"
wait_until(function()
  if first("obj_level_end") then press "enter" end
  return room() == "rm_level_mansion"
end, 2000)
frames(60)
expect(first("obj_Player") and global.inventory_melee, "the player stands in the mansion, with the knife")
without_complaints()
