-- The gallery in one picture: one of everything that can be placed.
require("main_menu").open{window = {1600, 1200}, display = {1600, 1200}}
go("rm_devroom")
frames(5)
local player = first("obj_Player")
global.camera_w, global.camera_h = 1760, 1320
player.x, player.xx, player.y, player.yy = 800, 800, 700, 700
frames(150)
for _, family in ipairs{"obj_cycler", "obj_interact", "obj_illusionary", "obj_pickable", "obj_enemy", "obj_entity"} do
  expect(count(family) > 10, "the family " .. family .. " hangs there")
end
-- A scripted scene takes the buttons off the screen; map entities and zones show themselves to developers only.
global.config_gui, global.sequence_enabled = false, true
frames(2)
screenshot("gallery.png")
global.developer, global.sequence_enabled = true, false
player.y, player.yy = 1300, 1300
frames(90)
global.sequence_enabled = true
frames(2)
screenshot("entities.png")
