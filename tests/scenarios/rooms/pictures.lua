-- The intro as the player sees it, and both first levels with all lights on.
require("main_menu").open{window = {1280, 960}, display = {1280, 960}}
global.config_controls, global.cheat_notarget = 2, true

local function stand(x, y)
  local player = first("obj_Player")
  player.x, player.y, player.xx, player.yy = x, y, x, y
end

go("rm_level_intro")
frames(30)
wait_until(function() return not global.sequence_enabled end, 300)  -- the title fades in over the snow
stand(432, 2700)
key.press("f")
mouse.move(180, 60)
frames(60)
expect(global.flashlight, "the flashlight is on")
screenshot("intro_in_the_dark.png")

for _, level in ipairs{{"rm_level_intro", 448, 1350}, {"rm_level_mansion", 672, 780}} do
  go(level[1])
  frames(30)
  global.level_lightmap, global.config_gui, global.camera_w, global.camera_h = 0xffffff, false, 1600, 1200
  stand(level[2], level[3])
  frames(120)
  screenshot(level[1] .. "_lit.png")
end
