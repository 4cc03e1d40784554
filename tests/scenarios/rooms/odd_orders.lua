-- What players do in an order that nobody had in mind, and yet nobody is held or gets past a talk.
local hall = require "hall"
local levels = require "levels"
local walker = require "walker"
require("main_menu").open{seed = 3}
global.config_controls = 2

local function enter(level)
  global.sequence_enabled, global.player_health, global.player_sanity = false, 100, 100
  go("rm_level_" .. level)
  frames(60)
  levels.sit_through_the_scene()
end
local function set_off(name)
  activate(create("ent_activator", 0, 0, {e_target = name}))
  frames(60)
end
-- By the spell that takes her wherever she looks for two seconds.
local function throws_herself_to(place)
  mouse.hold "right"
  for _ = 1, 160 do
    mouse.move(place.x - global.camera_x, place.y - global.camera_y)
    frames(1)
  end
  mouse.release "right"
  frames(30)
end

-- Her last ball was still in flight when the view went to the one that it kills.
for _, level in ipairs{"industrial", "mansion"} do
  enter(level)
  if level == "mansion" then
    set_off "HallAfterCopper"
    levels.sit_through_the_scene()
  end
  set_off "think_thoughts_33"
  expect(global.sequence_enabled, "the view goes to the red thing in " .. level)
  local thing = first "obj_monster_horror"
  create("obj_fireball", thing.x, thing.y, {dmg = 1000})
  wait_until(function() return not first "obj_monster_horror" end, 60)
  frames(600)
  expect(not global.sequence_enabled, "she gets her keys back in " .. level)
end

-- Whoever has thrown herself past the table before her friends come, and turns back, still gets out.
enter "pandemonium"
global.cheat_notarget = true
global.inventory_teleport, global.mod_teleport, global.mod_teleport_current = true, 2, 2
global.inventory_key_copper = true
set_off "CopperTaken"
hall.stand_at(888, 790)
frames(10)
walker.to({x = 888, y = 712}, "through the copper door")
throws_herself_to{x = 888, y = 600}
expect(first "obj_Player".y < 640 and not first "obj_monster_exhausted_claudia", "she is past it, and nobody has come")
walker.to({x = 984, y = 397}, "to the last door")
walker.to({x = 888, y = 660}, "back to the table")
frames(30)
expect(first "obj_monster_exhausted_claudia", "now they have come")
levels.sit_through_the_scene()
frames(120)
walker.to({x = 984, y = 401}, "to the last door again", true)
frames(60)
walker.to("obj_changelevel", "out", true)
frames(120)
expect(first "obj_level_end", "she gets out")

-- What her friends took from her doesn't come back with the teleport of the organ.
enter "organ"
walker.fetch "obj_item_teleport"
hall.stand_at(768, 290)
frames(30)
throws_herself_to{x = 768, y = 150}
expect(first "obj_Player".y > 232, "nobody gets past the last door unheard")
