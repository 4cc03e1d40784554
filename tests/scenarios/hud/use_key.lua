-- Enter uses things in every control scheme, Space in two of them; F is for the flashlight.
require("main_menu").open()
go("rm_hall")
frames(60)

for scheme, space_uses in pairs{[0] = false, [1] = true, [2] = true, [3] = false} do
  global.config_controls = scheme
  key.hold("space")
  frames(1)
  expect(global.interaction == space_uses, "Space in scheme " .. scheme)
  frames(1)
  expect(not global.interaction, "the press lasts one frame")
  expect(global.interaction_down == space_uses, "the key is still held")
  key.release("space")
  frames(1)
  expect(not global.interaction_down, "and released")
  key.press("enter")
  frames(1)
  expect(global.interaction, "Enter in scheme " .. scheme)
  frames(1)
end

local function refuses(name, value, what)
  local before = global[name]
  global[name] = value
  key.press("enter")
  key.press("f")
  local light = global.flashlight
  frames(1)
  expect(not global.interaction and global.flashlight == light, what .. " neither uses nor lights anything")
  global[name] = before
  frames(1)
end
refuses("player_infected", true, "an infected player")
refuses("sequence_enabled", true, "a scripted scene")

local light = global.flashlight
key.press("f")
frames(1)
expect(global.flashlight == not light, "F switches the flashlight")

-- The press that ends a pause uses nothing.
key.press("escape")
frames(2)
expect(global.game_freeze, "paused")
key.press("enter")
frames(1)
expect(not global.game_freeze and not global.interaction, "Enter goes on, and that is all")
