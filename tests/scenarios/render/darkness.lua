-- A level is as dark as its map says, and every light cuts into that dark.
require("main_menu").open{display = {640, 480}}
go("rm_hall")
frames(1)
global.config_noise, global.config_bloom, global.config_shadows, global.config_gui = 0, 0, 3, false
frames(60)
local player = first("obj_Player")

-- How bright the floor is at a place of the room: the mean of a patch, since the floor has a pattern.
local function brightness(x, y)
  local sum = 0
  for right = -3, 3 do
    for down = -3, 3 do
      local red, green, blue = pixel(x + right - global.camera_x, y + down - global.camera_y)
      sum = sum + red + green + blue
    end
  end
  return sum / 49 / 3
end
local function under(dark)
  global.level_lightmap = dark
  frames(2)
  return brightness(player.x + 60, player.y)
end
local day = under(0xffffff)
near(under(0x404040) / day, 0.25, 0.03, "a quarter of the light leaves a quarter of the picture")
expect(under(0) == 0, "without light there is nothing to be seen")

-- A lamp.
local lamp = create("obj_light_big", player.x + 60, player.y)
frames(2)
expect(brightness(lamp.x, lamp.y) > day * 0.8, "a lamp lights what lies around it")
expect(brightness(lamp.x - 150, lamp.y) == 0, "and not what is far away")
global.level_lantern = true
frames(2)
expect(brightness(lamp.x, lamp.y) == 0, "the lantern's level puts it out")
lamp.lantern_immunity = true
frames(2)
expect(brightness(lamp.x, lamp.y) > 0, "unless it is immune")
destroy(lamp)

-- The flashlight: a cone from the player, or a disc around the cursor.
global.flashlight = true
player.direction = 0
first("obj_Cursor").x, first("obj_Cursor").y = player.x + 60, player.y
frames(2)
expect(brightness(player.x + 60, player.y) > day * 0.4, "the cone lies ahead")
expect(brightness(player.x - 60, player.y) == 0 and brightness(player.x + 60, player.y + 60) == 0, "and nowhere else")
global.config_flashlight = false
first("obj_Cursor").x, first("obj_Cursor").y = player.x - 60, player.y
frames(2)
expect(brightness(player.x - 60, player.y) > day * 0.7, "the disc lies around the cursor")
