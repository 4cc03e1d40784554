-- A map from the command line, and one four-coloured tile under all eight ways to mirror and turn it.
local tiled = require "tiled"

local colors = {red = {255, 0, 0}, green = {0, 255, 0}, blue = {0, 0, 255}, yellow = {255, 255, 0}}
local image = tiled.png(32, 16, function(x, y)
  if x < 16 then return 90, 90, 90 end
  local name = y < 8 and (x < 24 and "red" or "green") or (x < 24 and "blue" or "yellow")
  return table.unpack(colors[name])
end)

-- What the editor shows for each: top left, top right, bottom left, bottom right.
local turned = {
  [0] = "red green blue yellow", [1] = "red blue green yellow", [2] = "blue yellow red green",
  [3] = "green yellow red blue", [4] = "green red yellow blue", [5] = "blue red yellow green",
  [6] = "yellow blue green red", [7] = "yellow green blue red",
}
local cells = {}
for cell = 1, 40 * 30 do cells[cell] = 1 end
for flips = 0, 7 do cells[(7 + flips // 4 * 2) * 40 + 7 + flips % 4 * 2] = flips << 29 | 2 end

start{
  args = {"-map", "maps/tiles.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, window = {960, 720},
  files = {
    ["maps/tiles/floor.png"] = image,
    ["maps/tiles.tmj"] = tiled.map{
      width = 40, height = 30, properties = {level_lightmap = "#ffffffff"},
      tilesets = {{firstgid = 1, image = "floor.png", imagewidth = 32, imageheight = 16, tilewidth = 16, tileheight = 16}},
      layers = {tiled.tiles(cells), tiled.things{{"obj_Player", 160, 180}}},
    },
  },
}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(30)
local world = first "obj_checkbox"
expect(world.image_xscale * 32 == 640 and world.image_yscale * 32 == 480, "the room is as large as the map")

local function color_at(x, y)
  local red, green, blue = pixel(x - global.camera_x, y - global.camera_y)
  for name, color in pairs(colors) do
    if (red > 128) == (color[1] > 0) and (green > 128) == (color[2] > 0) and (blue > 128) == (color[3] > 0) then return name end
  end
  return "none"
end
for flips = 0, 7 do
  local left, top = 96 + flips % 4 * 32, 112 + flips // 4 * 32
  local seen = {}
  for _, place in ipairs{{4, 4}, {12, 4}, {4, 12}, {12, 12}} do seen[#seen + 1] = color_at(left + place[1], top + place[2]) end
  expect(table.concat(seen, " ") == turned[flips], "flips " .. flips .. " show " .. table.concat(seen, " "))
end
screenshot("tiles.png")
