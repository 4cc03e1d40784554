-- Whatever covers the view covers one that is wider and turned, too: the map's own logo, its paper map with the player's
-- place, fog and night.
local tiled = require "tiled"

local function picture(red, green, blue)
  return tiled.png(64, 48, function() return red, green, blue end)
end
start{args = {"-nologo", "-map", "wide.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {
  ["maps/wide/map/1.png"] = picture(200, 0, 0), ["maps/wide/logo.jpg"] = picture(0, 200, 0),
  ["maps/wide.tmj"] = tiled.map{width = 160, height = 90,
    properties = {level_lightmap = "#ffffffff", camera_w = 560, camera_h = 420, camera_angle = 30, inventory_map = true},
    layers = {tiled.things{{"obj_Player", 520, 300}, {"obj_gamelogo", 10, 10},
      {"obj_map_pointer_zone", 200, 100, width = 640, height = 400, properties = {x1 = 100, y1 = 40, x2 = 300, y2 = 200}},
      {"ent_fog", 10, 10, properties = {e_name = "fog", e_sprite = ":320:240:", e_fog_type = 0, e_fog_alpha = 0.9, e_fadein_spd = 1.0, e_depth = -9000.0}},
      {"ent_fade", 10, 10, properties = {e_name = "fade", e_fade_type = 0, e_fade_color = "#ff0000ff", e_fadein_spd = 1.0, e_depth = -9000.0}}}}}}}
wait_until(function() return room() == "rm_custommap" end, 900)

-- Away from the interface, which lies over all this.
local function covered_by(channel, what)
  for _, x in ipairs{40, 160, 280} do
    for _, y in ipairs{40, 120, 200} do
      local color = {pixel(x, y)}
      expect(color[channel] > 60, ("%s at %d, %d: %s"):format(what, x, y, table.concat(color, " ")))
    end
  end
end
frames(150)
covered_by(2, "the logo")
wait_until(function() return not global.sequence_enabled end, 300)
frames(120)
key.press "tab"
frames(4)
covered_by(1, "the paper map")
local red, green = pixel(200, 115)  -- the head of the pin
expect(green > 100, "the player's place is marked where it is on the paper: " .. red .. " " .. green)
key.press "tab"
for name, channel in pairs{fade = 3, fog = 2} do
  activate(named(name))
  frames(6)
  covered_by(channel, name)
  activate(named(name))
  frames(120)
end
