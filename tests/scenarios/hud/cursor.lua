-- The cursor aims, and names what it touches at the bottom of the screen.
require("main_menu").open()
go("rm_hall")
frames(60)
local cursor, level = first("obj_Cursor"), first("obj_controller")
local function at_right_edge() return cursor.x == global.camera_x + global.camera_w end

global.config_controls = 0
local before = cursor.x
key.hold("right")
frames(1)
expect(cursor.x == before + 2.5, "the classic scheme leads it by the arrow keys")
frames(300)
expect(at_right_edge(), "up to the edge of the view")
global.sequence_enabled = true
key.release("right")
key.hold("left")
frames(10)
expect(at_right_edge() and not cursor.visible, "a scripted scene takes it away")
global.sequence_enabled = false
key.release("left")
frames(1)

-- A name that the table lacks is reported once; more digits than a number has are no other case.
local function lies_on(kind, values)
  local thing = create(kind, cursor.x, cursor.y, values)
  frames(3)
  destroy(thing)
  frames(1)
end
lies_on("obj_item_fireball", {e_inspector = "#4"})
expect(#boxes() == 0, "an entry of the table is known")
for _, number in ipairs{"500", "500", "99999999999999999999", "x", ""} do
  lies_on("obj_item_fireball", {e_inspector = "#" .. number})
end
expect(#boxes() == 3 and boxes()[1] == "Can't find inspector entry on index 500 in the \"exp_objects\" of obj_controller!",
       "each missing entry is reported once")
