-- Hints show what the player has in hand: keys, a mouse, the pad's buttons or those of the screen.
require("main_menu").open{display = {320, 240}}
go("rm_hall")
frames(60)
local level = first("obj_controller")
local blue, pale, iron = {47, 112, 174}, {188, 238, 246}, {118, 126, 138}

local function shows(color, x, y, what)
  local seen = {pixel(x, y)}
  for i = 1, 3 do near(seen[i], color[i], 25, what) end
end
local function knife_at(frame)
  level.hint_knife, level.hint_knife_frame = true, frame
  frames(1)
end

global.config_controls = 2
knife_at(10)
shows(pale, 135, 156, "the left mouse button is lit while it is held")
shows(iron, 142, 156, "the other one isn't")
knife_at(20)
shows(blue, 135, 156, "and marked all the time")

global.config_controls = 0
knife_at(10)
shows(blue, 133, 163, "the classic scheme has a key for it")
knife_at(20)
local red, _, key_blue = pixel(133, 163)
expect(key_blue < 100, "that comes up again")

touch.down(0, 200, 60)
frames(1)
touch.up(0)
knife_at(10)
shows({152, 150, 165}, 133, 154, "fingers see the button on the screen")

-- Nothing of it shines through a pause.
frames(1)
global.config_noise, global.config_bloom, global.level_lightmap, global.flashlight = 0, 0, 0, false
key.press "escape"
frames(3)
local function behind()
  frames(1)
  local colors = {}
  for x = 80, 240, 8 do for y = 148, 172, 4 do colors[#colors + 1] = table.concat({pixel(x, y)}, " ") end end
  return table.concat(colors, " ")
end
expect(global.game_freeze and level.hint_current > 0, "paused while a hint was lit")
local with_hint = behind()
level.hint_current = -1
expect(behind() == with_hint, "no hint behind the menu")
