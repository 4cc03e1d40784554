-- Visiting a map again and again leaves nothing behind.
local tiled = require "tiled"

local cells, keys = {}, {}
for cell = 1, 100 * 100 do cells[cell] = cell % 4 + 1 end
for i = 1, 300 do keys[i] = {"obj_key", 640 + i % 20 * 16, 680 + i // 20 * 16} end
-- One sleeps far away, at the depth of its layer. Whoever takes it sets off an alarm, whose missing sound is told of.
keys[301] = {"obj_key", 100, 100, properties = {e_target = "alarm"}}
local alarm = {"ent_activator", 800, 600, properties = {e_name = "alarm", e_sound = "ringing"}}
start{
  args = {"-map", "maps/often.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
  files = {
    ["maps/floor.png"] = tiled.png(32, 32, function(x, y) return x * 8, y * 8, 128 end),
    ["maps/sky.png"] = tiled.png(100, 80, function(x, y) return x * 2, y * 2, 200 end),
    ["maps/often.tmj"] = tiled.map{
      width = 100, height = 100,
      tilesets = {{firstgid = 1, image = "floor.png", imagewidth = 32, imageheight = 32, tilewidth = 16, tileheight = 16}},
      layers = {tiled.picture "sky.png", tiled.tiles(cells), tiled.things(keys, {properties = {depth = -84}}), tiled.things({alarm}, {properties = {depth = -100}})},
    },
  },
}

-- Pictures on the graphics card count, too: without a screen they lie in the program's memory.
local function megabytes()
  collectgarbage()
  return tonumber(io.open("/proc/self/statm"):read("a"):match "%d+ (%d+)") * 4 / 1024
end
local function press(name)
  key.press(name)
  frames(2)
end
local function ended() return select(2, log():gsub("All level layers destroyed.", "")) end

wait_until(function() return room() == "rm_custommap" end, 600)
local things, memory = {}, {}
for visit = 1, 10 do
  frames(30)
  expect(pixel(160, 120) > 0, "the map is drawn")
  things[visit], memory[visit] = #all "instance", megabytes()
  press "escape"
  press "up"
  press "enter"
  expect(ended() == visit, "its layers go with it")
  expect(not log():find("ringing", 1, true), "the end of a level takes no key")
end
expect(things[2] > 300 and things[10] == things[2], "things: " .. table.concat(things, " "))
-- The first visits fill what is kept for the next ones. What leaks grows at every visit, so that even the least of the
-- last ones lies above the others.
expect(math.min(table.unpack(memory, 8)) - math.max(table.unpack(memory, 4, 6)) < 1, "megabytes: " .. table.concat(memory, " "))
