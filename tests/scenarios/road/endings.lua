-- What was done on the way decides how the story ends: Abel judges at the organ, and the last evening follows from it.
local levels = require "levels"
local talks = require "talks"
local walker = require "walker"

local function meet_abel(journey)
  for name, value in pairs(journey) do global[name] = value end
  go "rm_level_organ"
  frames(30)
  expect(playing "music_organ_a", "he plays from afar")
  levels.gather_keys "organ"  -- Abel speaks, and she plays Claudia's five notes
  wait_until(function() return first "obj_item_megahealth" end, 60)
  walker.fetch "obj_item_teleport"
  walker.to("obj_changelevel", "through the door home")
  wait_until(function() return first "obj_level_end" end, 200)
  expect(global.inventory_teleport == 0, "nobody flies at home, also who has taken the spell last of all")
end

start{args = {"-nologo"}, seed = 3}
wait_until(function() return room() == "rm_menu_main" end, 900)
global.config_controls = 2

meet_abel{}
expect(global.storage01 == 1 and global.level_next == "rm_level_intro", "the forgiven come home on the morning after")
go "rm_level_intro"
frames(30)
expect(global.level_next == "rm_level_outro" and count "obj_enemy" == 0, "nobody hunts any more")
wait_until(function() return talks.says(136) end, 120)
expect(count "ent_dialogue" == 1 and not global.sequence_enabled, "she knows the morning, and no word of that evening returns")
for _, metal in ipairs{"steel", "brass", "copper"} do global["inventory_key_" .. metal] = true end  -- no door is locked
walker.to({x = 134, y = 1330}, "to the table of the study")
walker.use()
frames(30)
walker.take()
expect(global.inventory_map, "its drawer holds a map, as on any day")
walker.to({x = 494, y = 212}, "to the porch")
walker.use()
expect(named("ExitDoor").e_sprite_image == 0, "it stays shut")
walker.to({x = 494, y = 410}, "to the free chair")
key.press "enter"
wait_until(function() return room() == "rm_level_outro" end, 400)
expect(not global.achiev_stat_noAvid, "and there was nothing to miss at home")

meet_abel{storage01 = 0, stats_kills_total = 5, stats_unforgiven_kills = 3}
expect(global.storage02 == 1 and global.level_next == "rm_level_final", "whoever killed little has a good evening")
go "rm_level_final"
frames(30)
expect(global.level_next == "rm_credits", "it leads to the credits")
levels.spend_the_last_evening()
frames(5)
expect(global.achiev_stat_ending, "which are the end of the story")

meet_abel{stats_kills_total = 50}
expect(global.storage02 == 0 and global.level_next == "rm_level_final", "a murderer is judged")
go "rm_level_final"
frames(30)
expect(global.level_next == "rm_level_outro", "it leads to the last morning")
levels.spend_the_last_evening()
-- Flying onto him is a paradox, and a verdict as well.
go "rm_level_organ"
frames(30)
walker.fetch "obj_item_teleport"
local abel = first "obj_abel"
walker.to({x = abel.x, y = abel.y + 110}, "up the aisle")
mouse.move(abel.x - global.camera_x, abel.y - global.camera_y)
frames(2)
for _ = 1, 2 do  -- she throws the ball, and flies after it
  mouse.press "right"
  frames(20)
end
wait_until(function() return first "obj_Player".y <= abel.y + 4 end, 200)
mouse.press "right"
frames(30)
expect(service "ACHIEVEMENT_PARADOX" == 1 and not first "obj_abel", "Abel is telefragged")
walker.to({x = 760, y = 290}, "before the door home")
global.mod_teleport, global.mod_teleport_current = 1, 1
walker.fly(760, 120)  -- past its threshold
wait_until(function() return first "obj_level_end" end, 200)
expect(global.storage02 == -1 and global.level_next == "rm_level_final", "the last evening ends in blood")
expect(global.inventory_teleport == 0, "nobody flies at home, whichever way she comes through the door")
go "rm_level_final"
frames(30)
levels.spend_the_last_evening()
expect(#boxes() == 0, "no message box")
