-- A player who walks from place to place with the keys W, A, S and D, and stabs whoever hunts them.
local walker = {}

local function player() return first("obj_Player") end
local function let_go() for _, k in ipairs{"w", "a", "s", "d"} do key.release(k) end end

-- The nearest monster that is after the player.
local function hunter()
  local p, found, nearest = player(), nil, 60
  for _, monster in ipairs(all("obj_enemy")) do
    local distance = math.sqrt((monster.x - p.x) ^ 2 + (monster.y - p.y) ^ 2)
    local harmless = monster.type:find("exhausted")
    if monster.on_alert and not harmless and distance < nearest then found, nearest = monster, distance end
  end
  return found, nearest
end

local function go_towards(x, y)
  let_go()
  local p = player()
  if x - p.x > 3 then key.hold("d") elseif x - p.x < -3 then key.hold("a") end
  if y - p.y > 3 then key.hold("s") elseif y - p.y < -3 then key.hold("w") end
end

-- Walks straight to a place, and fights whoever comes near.
function walker.walk(x, y, what)
  for _ = 1, 2500 do
    local p = player()
    if not p or (math.abs(x - p.x) < 4 and math.abs(y - p.y) < 4) then break end
    local monster, distance = hunter()
    -- A stab is the stronger the longer it was held back.
    local strikes = monster and distance < 32 and first("obj_combat_system").melee_charge > 60
    if strikes or not global.inventory_melee then mouse.release("left") else mouse.hold("left") end
    if monster and global.inventory_melee then
      mouse.move(monster.x - global.camera_x, monster.y - global.camera_y)
      if distance > 28 then go_towards(monster.x, monster.y) else let_go() end
    else
      go_towards(x, y)
    end
    frames(1)
  end
  let_go()
  local p = player()
  local there = p and math.abs(p.x - x) < 12 and math.abs(p.y - y) < 12
  expect(there, what .. " (" .. room() .. (p and (", at " .. math.floor(p.x) .. ", " .. math.floor(p.y)) or "") ..
                ", health " .. math.floor(global.player_health) .. ", sanity " .. math.floor(global.player_sanity) .. ")")
end

function walker.use() key.press("enter") frames(45) end
function walker.take() key.hold("enter") frames(40) key.release("enter") end

return walker
