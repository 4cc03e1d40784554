-- The three keys of the mansion open the way from its hall to the next level.
local levels = require "levels"
local walker = require "walker"

require("main_menu").open{seed = 3}
global.config_controls, global.difficulty = 2, 1  -- WASD
global.inventory_melee, global.mod_melee_knife, global.current_spell = true, true, 0
go("rm_level_mansion")
frames(60)

-- The hall's door says once where its key is: whoever tries it meanwhile hears the lock and no second answer.
local function thinks()
  for _, talk in ipairs(all "ent_dialogue") do if talk.e_progress == true then return true end end
end
local function remarks()
  for line = 0, 3 do if playing("sound_player_vo_locked" .. line) then return true end end
end
walker.to({x = 680, y = 930}, "to the brass door")
global.cheat_notarget = true  -- she has time to think
key.hold "w"
frames(40)
key.release "w"
expect(thinks(), "she thinks of the key")
key.press "enter"
frames(5)
expect(playing "sound_doorLocked" and not remarks(), "and says nothing else")
wait_until(function() return not thinks() end, 900)
frames(60)
key.press "enter"
frames(5)
expect(remarks() and not thinks(), "afterwards she has a word for a locked door")
global.cheat_notarget = false

-- Whoever comes near the one at the piano finds nobody.
expect(named "AbelAtThePiano", "somebody plays")
walker.to({x = 810, y = 1130}, "to the piano")
expect(not named "AbelAtThePiano", "nobody does")

expect(levels.is_open "FrontDoor", "she has come in by the front door")
walker.fetch "obj_key_steel"
expect(global.inventory_key_steel, "the steel key lies in the dining room")
expect(not levels.is_open "FrontDoor", "it has fallen shut")
walker.fetch "obj_key_brass"
expect(global.inventory_key_brass, "the brass key lies in the cellar")
walker.to({x = 254, y = 1230}, "back through the dining room")
expect(count "obj_cycler_sideboard" == 2 and count "obj_cycler_tableLibrary" == 0, "somebody has taken its table to the hall")
walker.to("obj_key_copper", "to the curator's collection")
expect(named "GlassCase", "the copper key lies under glass")
walker.use_each{"NewspaperSpawn", "MousetrapSpawn", "NotesSpawn", "PutNewspaper", "PutMousetrap", "PutNotes"}
expect(not named "GlassCase", "the case opens once the collection is complete")
walker.fetch "obj_key_copper"
expect(global.inventory_key_copper, "the copper key is the player's")
expect(levels.is_open "FrontDoor", "the front door is open again")
walker.to "obj_changelevel"
wait_until(function() return first("obj_level_end") ~= nil or room() ~= "rm_level_mansion" end, 600)
expect(global.level_next == "rm_level_industrial", "the way leads on")
