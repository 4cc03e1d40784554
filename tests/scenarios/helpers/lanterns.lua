-- How dangerous lanterns make a place: whoever is in the light of one burns, and it may turn round at any time.
local lanterns = {}

local reach_of_light = 84  -- with a step to spare
local in_the_light, behind_its_back = 100, 20
lanterns.bearable = behind_its_back

local function danger_of(lantern, x, y)
  local dx, dy = x - lantern.x, lantern.y - y
  local distance = math.sqrt(dx ^ 2 + dy ^ 2)
  if distance >= reach_of_light then return 0 end
  local aside = math.abs((math.deg(math.atan(dy, dx)) - lantern.direction + 180) % 360 - 180)
  return (distance < 32 or aside < 80) and in_the_light or behind_its_back
end

function lanterns.danger(x, y)
  local danger = 0
  for _, lantern in ipairs(all "obj_monster_lantern") do danger = math.max(danger, danger_of(lantern, x, y)) end
  return danger
end

-- The same for every place of a grid that is near one.
function lanterns.dangers(columns, step)
  local found = {}
  for _, lantern in ipairs(all "obj_monster_lantern") do
    for y = (lantern.y - reach_of_light) // step, (lantern.y + reach_of_light) // step do
      for x = (lantern.x - reach_of_light) // step, (lantern.x + reach_of_light) // step do
        local place = y * columns + x
        found[place] = math.max(found[place] or 0, danger_of(lantern, x * step, y * step))
      end
    end
  end
  return found
end

-- The free place beside this one that is best out of their light.
function lanterns.refuge(x, y, is_free)
  local best, least = nil, math.huge
  for dx = -16, 16, 16 do
    for dy = -16, 16, 16 do
      if is_free(x + dx, y + dy) then
        local danger = 0
        for _, lantern in ipairs(all "obj_monster_lantern") do
          local distance = math.sqrt((x + dx - lantern.x) ^ 2 + (y + dy - lantern.y) ^ 2)
          danger = danger + danger_of(lantern, x + dx, y + dy) + 1000 / (1 + distance)
        end
        if danger < least then best, least = {x = x + dx, y = y + dy}, danger end
      end
    end
  end
  return best
end

return lanterns
