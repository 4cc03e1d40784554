-- What is written on the level itself can be read on black, on snow and in the flashlight's beam.
local player = require("hall").open()
local level, cursor = first "obj_controller", first "obj_Cursor"
global.cheat_godmode, global.gamemode_arcade, global.config_time, global.level_lightmap = true, true, 1, 0xffffff

local function brightness(x, y)
  local red, green, blue = pixel(x, y)
  return 0.3 * red + 0.59 * green + 0.11 * blue
end
local function contrast(left, top, right, bottom)
  local darkest, brightest = 255, 0
  for y = top, bottom do
    for x = left, right do
      local here = brightness(x, y)
      darkest, brightest = math.min(darkest, here), math.max(brightest, here)
    end
  end
  return brightest - darkest
end

for ground, color in pairs{black = 0x050505, snow = 0xf4ece4, beam = 0x6890b0} do
  local floor = create("ent_display", player.x, player.y, {
    e_activated = true, e_display_width = 700, e_display_height = 500, e_display_outline = false, e_display_alpha = 1,
    e_sprite_color = color,
  })
  frames(60)
  local found = create("obj_item_fireball", cursor.x, cursor.y)
  level.secretMessage = true
  frames(3)
  screenshot(ground .. ".png")
  for text, area in pairs{name = {120, 224, 200, 238}, score = {148, 9, 172, 20}, secret = {100, 116, 130, 126}} do
    local difference = contrast(table.unpack(area))
    expect(difference > 60, string.format("%s on %s: %.0f", text, ground, difference))
  end
  destroy(found)
  destroy(floor)
end
