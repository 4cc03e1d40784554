-- Finds the way through a level: its map tells what stands there, doors count as open unless their key is missing.
local way = {}

local step = 8                                              -- pixels between two places to stand on
local body = {left = -6, top = -4, right = 6, bottom = 16}  -- the player's, round their position
local solid = {obj_legacy_wall = true, obj_legacy_halfwall = true, obj_cyclerwall = true, obj_cyclerwall_solid = true}
local keys = {obj_door_steel = "inventory_key_steel", obj_door_brass = "inventory_key_brass",
              obj_door_copper = "inventory_key_copper"}
local keys_by_number = {"inventory_key_steel", "inventory_key_brass", "inventory_key_copper"}

local maps = {}
local function map()
  local name = room()
  if maps[name] then return maps[name] end
  local data = json(read("rooms/" .. name .. ".tmj"))
  local known = {columns = data.width * 16 // step, rows = data.height * 16 // step, objects = {}, had = {}}
  for _, layer in ipairs(data.layers) do
    for _, object in ipairs(layer.objects or {}) do
      if object.gid then object.y = object.y - object.height end  -- pictures hang from their lower edge
      for _, property in ipairs(object.properties or {}) do object[property.name] = property.value end
      known.objects[#known.objects + 1] = object
    end
  end
  maps[name] = known
  return known
end

-- After a load nobody knows which doors are open.
function way.forget()
  for _, known in pairs(maps) do known.had = {} end
end

-- Where nobody can stand because of a box.
local function block(blocked, columns, left, top, right, bottom)
  for y = (top - body.bottom) // step + 1, math.ceil((bottom - body.top) / step) - 1 do
    for x = (left - body.right) // step + 1, math.ceil((right - body.left) / step) - 1 do blocked[y * columns + x] = true end
  end
end

-- Doors that open elsewhere are shut until they were seen open; whoever `hopes` tries them all.
local function obstacles(known, hopes)
  if not known.walls then
    known.walls = {}
    for _, object in ipairs(known.objects) do
      if solid[object.type] then
        block(known.walls, known.columns, object.x, object.y, object.x + object.width, object.y + object.height)
      end
    end
  end
  local blocked = setmetatable({}, {__index = known.walls})
  for _, type in ipairs{"obj_cyclerwall", "obj_cyclerwall_solid"} do  -- also what was put there since, while it stays
    for _, wall in ipairs(hopes and {} or all(type)) do
      if wall.type == type then
        block(blocked, known.columns, wall.bbox_left, wall.bbox_top, wall.bbox_right, wall.bbox_bottom)
      end
    end
  end
  for _, object in ipairs(known.objects) do
    if object.type == "ent_door" and object.e_toggle then
      for _, door in ipairs(all("ent_door")) do known.had[door.e_name] = door.e_door_open end
      if not known.had[object.e_name] and not hopes then
        block(blocked, known.columns, object.x, object.y, object.x + object.width, object.y + object.height)
      end
    end
    local key = keys[object.type] or keys_by_number[object.e_door_key]
    if key and global[key] then known.had[key] = true end  -- the door keeps its key
    if key and not known.had[key] and not hopes then
      block(blocked, known.columns, object.x, object.y, object.x + object.width, object.y + object.height)
    end
  end
  return blocked
end

-- Moves that a current doesn't let anybody make, by place. Belts, which have names, can be halted.
local function currents(known)
  if known.currents then return known.currents end
  known.currents = {}
  local against = {[0] = -1, -known.columns, 1, known.columns}
  for _, object in ipairs(known.objects) do
    if object.type == "obj_trigger_push" and not object.e_name and object.push_speed > 1 then
      local places = {}
      block(places, known.columns, object.x, object.y, object.x + object.width, object.y + object.height)
      for place in pairs(places) do known.currents[place] = against[object.push_direction] end
    end
  end
  return known.currents
end

-- The middle of the nearest thing of that type or name, whether it is awake or not, or was made since.
function way.place_of(what)
  local player, nearest, distance = first("obj_Player"), nil, math.huge
  for _, object in ipairs(map().objects) do
    if object.type == what or object.e_name == what then
      local x, y = object.x + object.width / 2, object.y + object.height / 2
      local away = math.sqrt((x - player.x) ^ 2 + (y - player.y) ^ 2)
      if away < distance then nearest, distance = {x = x, y = y}, away end
    end
  end
  local made = not nearest and (what:find "^obj_" and first(what) or named(what))
  return nearest or made and {x = made.x, y = made.y} or nil
end

-- How dangerous a lantern makes a place: whoever is in its light burns, and it may turn round at any time.
local reach_of_light = 84
local function danger_of(lantern, x, y)
  local dx, dy = x - lantern.x, lantern.y - y
  local distance = math.sqrt(dx ^ 2 + dy ^ 2)
  if distance >= reach_of_light then return 0 end
  local aside = math.abs((math.deg(math.atan(dy, dx)) - lantern.direction + 180) % 360 - 180)
  return (distance < 32 or aside < 80) and 100 or 20
end
function way.danger(x, y)
  local danger = 0
  for _, lantern in ipairs(all "obj_monster_lantern") do danger = math.max(danger, danger_of(lantern, x, y)) end
  return danger
end
-- What ends a run, or begins the next lap, for whoever passes too near.
local function ends_of_the_run()
  return {first "obj_arcadeVoid", first "obj_deathrunTrigger"}
end
local function falls_into(hole, x, y)
  return x + body.right >= hole.bbox_left - step and x + body.left <= hole.bbox_right + step and
         y + body.bottom >= hole.bbox_top - step and y + body.top <= hole.bbox_bottom + step
end
local function falls(x, y)
  for _, hole in pairs(ends_of_the_run()) do if falls_into(hole, x, y) then return true end end
end
-- The step that leads best away from all lanterns.
function way.refuge(x, y)
  local known, best, least = map(), nil, math.huge
  local blocked, lanterns = known.walls or obstacles(known), all "obj_monster_lantern"
  for dx = -2 * step, 2 * step, 2 * step do
    for dy = -2 * step, 2 * step, 2 * step do
      local to_x, to_y = x + dx, y + dy
      if not blocked[(to_y + step / 2) // step * known.columns + (to_x + step / 2) // step] and not falls(to_x, to_y) then
        local danger = 0
        for _, lantern in ipairs(lanterns) do
          local distance = math.sqrt((to_x - lantern.x) ^ 2 + (to_y - lantern.y) ^ 2)
          danger = danger + danger_of(lantern, to_x, to_y) + 1000 / (1 + distance)
        end
        if danger < least then best, least = {x = to_x, y = to_y}, danger end
      end
    end
  end
  return best
end
local function dangers(columns)
  local found = {}
  for _, lantern in ipairs(all "obj_monster_lantern") do
    for y = (lantern.y - reach_of_light) // step, (lantern.y + reach_of_light) // step do
      for x = (lantern.x - reach_of_light) // step, (lantern.x + reach_of_light) // step do
        local place = y * columns + x
        found[place] = math.max(found[place] or 0, danger_of(lantern, x * step, y * step))
      end
    end
  end
  for _, hole in pairs(ends_of_the_run()) do
    for y = hole.bbox_top // step - 4, hole.bbox_bottom // step + 2 do
      for x = hole.bbox_left // step - 2, hole.bbox_right // step + 2 do
        if falls_into(hole, x * step, y * step) then found[y * columns + x] = 1000 end
      end
    end
  end
  return found
end

-- The corners of the way to the free place that is nearest to (x, y), at most `reach` away; nil if there is none. It keeps
-- away from walls where it can.
local function find(x, y, reach, hopes)
  local known, player = map(), first("obj_Player")
  local columns, rows = known.columns, known.rows
  local blocked, against, danger = obstacles(known, hopes), currents(known), dangers(columns)
  local function near_wall(place)
    return blocked[place - 1] or blocked[place + 1] or blocked[place - columns] or blocked[place + columns]
  end
  local from = (player.y + step / 2) // step * columns + (player.x + step / 2) // step
  local cost, before, waves = {[from] = 0}, {}, {[0] = {from}}
  local goal, goal_distance = nil, reach or 24
  local now, last = 0, 0
  while now <= last and goal_distance > step * 0.71 do  -- nothing is nearer than half a step aside
    for _, place in ipairs(waves[now] or {}) do
      if cost[place] == now then
        local px, py = place % columns, place // columns
        local distance = math.sqrt((px * step - x) ^ 2 + (py * step - y) ^ 2)
        if distance < goal_distance then goal, goal_distance = place, distance end
        for _, move in ipairs{1, -1, columns, -columns} do
          local next_place = place + move
          local inside = next_place > 0 and next_place < columns * rows
          if inside and not blocked[next_place] and against[place] ~= move then
            local turn = before[place] and place - before[place] ~= move
            local price = now + 2 + (near_wall(next_place) and 4 or 0) + (turn and 1 or 0) +
                          (danger[next_place] or 0)
            if price < (cost[next_place] or math.huge) then
              cost[next_place], before[next_place] = price, place
              waves[price] = waves[price] or {}
              table.insert(waves[price], next_place)
              last = math.max(last, price)
            end
          end
        end
      end
    end
    waves[now] = nil
    now = now + 1
  end
  if not goal then return nil end
  local corners, place, direction = {}, goal, nil
  while place do
    local previous = before[place]
    if not previous or place - previous ~= direction then
      table.insert(corners, 1, {x = place % columns * step, y = place // columns * step})
      direction = previous and place - previous
    end
    place = previous
  end
  return corners
end

function way.find(x, y, reach) return find(x, y, reach) or find(x, y, reach, true) end

return way
