-- The three keys of the mansion open the way from its hall to the next level.
local walker = require "walker"

require("main_menu").open{seed = 3}
global.config_controls, global.difficulty = 2, 1  -- WASD
global.inventory_melee, global.mod_melee_knife, global.current_spell = true, true, 0
go("rm_level_mansion")
frames(60)

walker.fetch "obj_key_steel"
expect(global.inventory_key_steel, "the steel key lies in the dining room")
walker.fetch "obj_key_brass"
expect(global.inventory_key_brass, "the brass key lies in the cellar")
walker.to("obj_key_copper", "to the curator's collection")
expect(named "GlassCase", "the copper key lies under glass")
walker.use_each{"NewspaperSpawn", "MousetrapSpawn", "NotesSpawn", "PutNewspaper", "PutMousetrap", "PutNotes"}
expect(not named "GlassCase", "the case opens once the collection is complete")
walker.fetch "obj_key_copper"
expect(global.inventory_key_copper, "the copper key is the player's")
walker.to "obj_changelevel"
wait_until(function() return first("obj_level_end") ~= nil or room() ~= "rm_level_mansion" end, 600)
expect(global.level_next == "rm_level_industrial", "the way leads on")
