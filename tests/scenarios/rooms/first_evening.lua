-- The first evening at home: everybody is in one place, and answers what one does there.
local levels = require "levels"
local talks = require "talks"
local walker = require "walker"
require("main_menu").open()
global.config_controls, global.cheat_notarget = 2, true
global.inventory_key_steel, global.player_sanity = true, 40
go "rm_level_intro"
wait_until(function() return not global.sequence_enabled end, 300)

local function stand_at(x, y)
  local player = first "obj_Player"
  player.x, player.y, player.xx, player.yy = x, y, x, y
  frames(30)
end
local function abel() return first "obj_abel" end

stand_at(440, 1776)
walker.to({x = 440, y = 1600}, "through the garden")
frames(60)
expect(abel().current_state == 5 and math.abs(abel().y - 1600) < 80, "Abel follows her home")
walker.to({x = 440, y = 1400}, "into the hall")
wait_until(function() return named "AbelKitchenButton".e_interact_visible end, 900)
expect(abel().x == 748 and abel().y == 1250, "and goes to his stove")

walker.to({x = 92, y = 1262}, "to the sofa")
expect(named "DismasInTheHall" and not named "Stage3DismasPos".e_activated, "Dismas is in the hall")
walker.use()
wait_until(function() return first "obj_Player".seat end, 100)
expect(named "Stage3DismasPos".e_activated, "now he sits beside her")
levels.sit_through_the_scene()
expect(first "obj_Player".seat == 0 and global.player_sanity > 90, "a blanket soothes, and she gets up again")
walker.fetch("obj_key_brass", "to the key that lies beside Gestas")
stand_at(480, 1262)
expect(not named "DismasInTheHall", "and nobody stands in the hall")

-- However fast she takes the gnome up and puts him down, there is only one.
stand_at(254, 1578)
for _ = 1, 8 do
  key.press "enter"
  frames(20)
end
frames(30)
local function is(tick) return tick == true or tick == 1 end
local gnomes = is(named "CarriedGnome".e_activated) and 1 or 0
for _, place in ipairs(all "ent_interact") do
  if place.e_name == "GnomeHere" and is(place.e_interact_visible) then gnomes = gnomes + 1 end
end
expect(gnomes == 1, "there is one gnome, not " .. gnomes)

-- What she takes is seen on her head, until it lies on the table.
stand_at(456, 1046)  -- on the stairs
stand_at(440, 640)
walker.use_each{"PlatePile", "SoupSpawn"}
local player, plates = first "obj_Player", named "CarriedPlate"
expect(plates.e_interact_visible and plates.x == player.x and plates.y == player.y, "she carries the plates")
expect(not named "PlateSpawn1" and named "TablePlate1".e_interact_visible, "and sees where they belong")
walker.use_each{"TablePlate1", "TablePlate4"}
expect(named "TablePlate1".e_sprite_alpha == 1 and named "TablePlate5".e_sprite_alpha < 1, "each is laid by itself")
expect(plates.e_sprite_image > 0, "the pile is smaller")
walker.use_each{"TablePlate2", "TablePlate3", "TablePlate5"}
expect(not named "CarriedPlate" and not named "CarriedSoup", "and her hands are empty in the end")

-- Once all have vanished, nothing makes her think of what they were busy with.
for _, entity in ipairs(all "obj_entity") do
  if entity.e_name == "NewYearDark" then activate(entity) end
end
frames(150)
stand_at(528, 1300)
expect(not talks.says(27), "not of Dismas's traps")
stand_at(720, 1300)
expect(not talks.says(29), "nor of Abel's eggs")
expect(#boxes() == 0, "no message box")
