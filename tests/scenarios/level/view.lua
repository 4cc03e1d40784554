-- The view looks ahead of the player; whatever is far from it sleeps, except monsters that hunt.
require("main_menu").open()
go("rm_hall")
frames(4)
local player = first("obj_Player")
local function hold_cursor(across, n)
  for _ = 1, n do
    local cursor = first("obj_Cursor")
    cursor.x, cursor.y = player.x + across, player.y
    frames(1)
  end
end
hold_cursor(0, 200)
local at_rest = global.camera_x

create("obj_item", player.x + 300, player.y)
create("obj_monster_howling", player.x - 300, player.y, {on_alert = false})
create("obj_monster_howling", player.x + 400, player.y, {on_alert = true})
frames(2)
expect(count("obj_item") == 0, "a pickup far from the view sleeps")
expect(count("obj_enemy") == 1, "of two monsters out of sight only the hunter is awake")

hold_cursor(200, 300)
near(global.camera_x - at_rest, 64, 1, "the view settles 64 pixels ahead")
expect(count("obj_item") == 1, "and wakes what it comes near")

global.camera_shake, global.camera_shake_direction = 6, 1
frames(11)
expect(global.camera_shake > 0, "a blow's roll lasts")
frames(1)
expect(global.camera_shake == 0 and global.camera_shake_direction == 0, "12 frames")

-- Sleepers take part in the room's end: a monster doesn't drop its key because the player walks out.
hold_cursor(0, 200)
go("rm_menu_main")
frames(2)
expect(room() == "rm_menu_main" and log():find("LEVEL_ABANDONED", 1, true), "the level was left unfinished")
