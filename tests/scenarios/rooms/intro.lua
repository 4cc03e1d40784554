-- Home through the wood: from the first step to the exit, with the keys that a player has, and the mouse to fight.
start{args = {"-nologo"}, seed = 3}
wait_until(function() return room() == "rm_menu_main" end, 900)
global.config_controls, global.difficulty = 2, 1  -- WASD
go("rm_level_intro")
frames(60)

local function player() return first("obj_Player") end
local function let_go() for _, k in ipairs{"w", "a", "s", "d"} do key.release(k) end end

-- The nearest monster that is after the player.
local function hunter()
  local p, found, nearest = player(), nil, 60
  for _, monster in ipairs(all("obj_enemy")) do
    local distance = math.sqrt((monster.x - p.x) ^ 2 + (monster.y - p.y) ^ 2)
    if monster.on_alert and distance < nearest then found, nearest = monster, distance end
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
local function walk(x, y, what)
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

local function use() key.press("enter") frames(45) end
local function take() key.hold("enter") frames(40) key.release("enter") end

key.press("f")
walk(432, 2560, "out of the glade")
walk(400, 2530, "past the torch")
walk(300, 2450, "into the clearing")
walk(224, 2262, "to the shed")
use()
walk(224, 2136, "into the shed")
take()
expect(global.inventory_melee, "the knife is the player's")
walk(224, 2290, "out of the shed")
walk(350, 2400, "across the clearing")
walk(460, 2400, "into the hollow")
walk(500, 2270, "behind the trees")
walk(735, 2270, "to the lamp that is out")
take()
expect(global.inventory_key_steel, "the first key is the player's")
walk(512, 2270, "back")
walk(512, 1990, "up the path")
walk(408, 1980, "to the gate")
walk(408, 1846, "before the gate")
use()
walk(408, 1760, "into the garden")
walk(440, 1700, "onto the path")
walk(440, 1542, "before the house")
use()
walk(440, 1370, "into the house")
expect(global.storage06 == 1, "the ground floor is the second stage")
walk(250, 1370, "into the library")
take()
expect(global.inventory_key_brass, "the brass key is the player's")
walk(400, 1370, "out of the library")
walk(456, 1190, "before the stairs")
use()
walk(456, 1000, "up the stairs")
walk(456, 828, "into the corridor")
walk(768, 828, "along the corridor")
walk(768, 806, "before the nursery")
use()
walk(768, 680, "into the nursery")
walk(806, 662, "to the key")
take()
expect(global.inventory_key_copper, "the copper key is the player's")
walk(768, 690, "back to the door")
walk(768, 828, "out of the nursery")
walk(488, 828, "along the corridor again")
walk(488, 806, "before the gallery")
use()
walk(488, 550, "through the gallery")
use()
walk(488, 460, "to the feast")
walk(640, 440, "round the table")
walk(640, 230, "past the table")
walk(488, 198, "before the last door")
use()
walk(488, 77, "to the way out")
key.hold("w")
wait_until(function() return first("obj_level_end") ~= nil or room() ~= "rm_level_intro" end, 600)
expect(global.level_next == "rm_level_mansion", "the way leads on to the mansion")
