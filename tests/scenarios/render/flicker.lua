-- What flickers and trembles does so 60 times a second at every frame rate.
local hall = require "hall"

local function changes_in_a_second(fps)
  local player = hall.open{fps = fps}
  global.config_noise, global.config_gui = 0, false
  frames(2 * fps)
  global.flashlight, global.level_lightmap, global.flashlight_flick = true, 0, 1000  -- a lamp about to fail
  local changes, before = 0
  for _ = 1, fps do
    frames()
    local now = ""
    for across = 20, 300, 20 do now = now .. table.concat({pixel(across, 120)}, " ") .. " " end
    if now ~= before then changes = changes + 1 end
    before = now
  end
  return changes
end

for _, fps in ipairs{60, 144, 240} do
  near(changes_in_a_second(fps), 60, 6, "the light's changes in a second at " .. fps)
end
