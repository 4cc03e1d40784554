-- The mouse aims and fights, and works the buttons that it sees.
start{args = {"-nologo"}, display = {1280, 960}}
wait_until(function() return room() == "rm_menu_main" end, 600)
go("rm_entitytest")
frames(10)
global.inventory_fireball = true
global.current_spell = 1
frames(1)
local cursor = first("obj_Cursor")

mouse.move(200, 100)
frames(2)
near(cursor.x - global.camera_x, 200, 2, "the cursor stands under the pointer")
near(cursor.y - global.camera_y, 100, 2, "the cursor stands under the pointer")

mouse.move(160, 120)
frames(1)
mouse.hold("left")
frames(10)
expect(first("obj_combat_system").is_charging, "a click beside the buttons charges")
mouse.release("left")
frames(1)
expect(count("obj_fireball") == 1, "and fires")
frames(120)

local runs = global.player_run
mouse.move(24, 144)
frames(1)
mouse.hold("left")
frames(3)
expect(global.player_run ~= runs and not first("obj_combat_system").is_charging, "one on a button only presses it")
mouse.release("left")
frames(1)
expect(count("obj_fireball") == 0, "and fires nothing")

-- Monsters don't keep clear of the weapons' buttons.
mouse.move(320 - 136, 240 - 32)
frames(1)
mouse.hold("left")
frames(10)
expect(first("obj_combat_system").is_charging and not global.game_freeze, "a click on the sorcery button is a shot")
mouse.release("left")
frames(1)
expect(count("obj_fireball") == 1, "at what stands beneath it")
frames(120)

-- A tap is no shot.
touch.down(0, 160, 120)
frames(3)
expect(not first("obj_combat_system").is_charging, "fingers attack with the attack button only")
touch.up(0)
frames(1)

-- A pause in the middle of a click.
mouse.move(160, 120)
mouse.hold("left")
frames(3)
global.sequence_enabled = true
frames(2)
mouse.release("left")
frames(2)
expect(count("obj_fireball") == 0, "a scene takes the shot")
