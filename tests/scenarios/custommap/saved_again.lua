-- A player's map that is saved from the game, opened and saved again, is the same; its floor lies under everybody.
local tiled = require "tiled"

local cells = {}
for cell = 1, 40 * 30 do cells[cell] = 1 end
local files = {
  ["maps/floor.png"] = tiled.png(16, 16, function() return 200, 40, 40 end),
  ["maps/first.tmj"] = tiled.map{width = 40, height = 30, properties = {level_lightmap = "#ffffffff", my_counter = 3, player_speed_multiplier = 1.5},
    tilesets = {{firstgid = 1, image = "floor.png", imagewidth = 16, imageheight = 16, tilewidth = 16, tileheight = 16}},
    layers = {tiled.tiles(cells), tiled.things{{"obj_Player", 200, 200, point = true}, {"ent_secret", 300, 300, width = 32, height = 32},
      {"obj_monster_wandering", 500, 300, point = true, properties = {e_name = "guard"}}, {"obj_changelevel", 500, 100, width = 32, height = 32},
      {"ent_decor", 240, 200, point = true, properties = {e_activated = true, e_sprite = ":40:40:", e_sprite_color = "#ff00ff00"}}}}},
}

local function play_and_save(name)
  start{args = {"-nologo", "-map", name .. ".tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = files}
  wait_until(function() return room() == "rm_custommap" end, 900)
  frames(30)
  local red, green = pixel(240 + 10 - global.camera_x, 200 + 10 - global.camera_y)
  expect(green > red, name .. " shows things on its floor")
  red, green = pixel(240 - global.camera_x, 170 - global.camera_y)
  expect(red > green, name .. " shows its floor")
  console "god"
  answer_questions(true)
  console "level save"
  wait_until(function() return first("obj_gamecontroller").wrap_progress end, 60)
  wait_until(function() return not first("obj_gamecontroller").wrap_progress end, 300)
  frames(5)
  local saved = "saved_levels/saved_custommap_" .. name
  return read(saved .. ".tmj"), read(saved .. "/down.png"), read(saved .. "/top.png")
end

-- Numbers and names of things and pictures differ from one to the next.
local function essence(text)
  local map = json(text)
  local lines = {}
  for _, property in ipairs(map.properties) do lines[#lines + 1] = property.name .. "=" .. tostring(property.value) end
  for _, layer in ipairs(map.layers) do
    for _, object in ipairs(layer.objects or {}) do
      local line = {object.type, object.x, object.y, object.width, object.height}
      for _, property in ipairs(object.properties) do line[#line + 1] = property.name .. "=" .. tostring(property.value) end
      lines[#lines + 1] = table.concat(line, " ")
    end
  end
  table.sort(lines)
  return lines
end

local before
for _, name in ipairs{"first", "saved_custommap_first", "saved_custommap_saved_custommap_first"} do
  local text, down, top = play_and_save(name)
  local after = essence(text)
  for _, line in ipairs(after) do
    for _, deed in ipairs{"Cheated", "cheat_", "stats_", "learn_", "camera_", "_crash", "delta_speed", "tiled_save_flag"} do
      expect(line:sub(1, 6) == "level_" or not line:match("^%S*" .. deed), name .. " carries " .. line)
    end
  end
  for i = 1, before and math.max(#before, #after) or 0 do
    expect(before[i] == after[i], name .. ": " .. tostring(before[i]) .. "\nis now " .. tostring(after[i]))
  end
  before = after
  local next = "saved_custommap_" .. name
  files = {["maps/" .. next .. ".tmj"] = text, ["maps/" .. next .. "/down.png"] = down, ["maps/" .. next .. "/top.png"] = top}
end
