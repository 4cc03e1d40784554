-- Home through the wood: from the first step to the exit, with nothing but keys.
start{args = {"-nologo"}, seed = 3}
wait_until(function() return room() == "rm_menu_main" end, 900)
global.config_controls, global.difficulty = 2, 1  -- WASD
go("rm_level_intro")
frames(60)

local function player() return first("obj_Player") end
local function let_go() for _, k in ipairs{"w", "a", "s", "d"} do key.release(k) end end

-- Walks straight to a place, across first if asked to; fights whoever stands in the way.
local function walk(x, y, what)
  local stuck = 0
  for _ = 1, 1500 do
    local p = player()
    if not p or room() ~= "rm_level_intro" then break end
    local dx, dy = x - p.x, y - p.y
    if math.abs(dx) < 4 and math.abs(dy) < 4 then break end
    let_go()
    if dx > 3 then key.hold("d") elseif dx < -3 then key.hold("a") end
    if dy > 3 then key.hold("s") elseif dy < -3 then key.hold("w") end
    frames(1)
    if global.inventory_melee and stuck % 30 == 0 then key.press("e") end
    stuck = stuck + 1
  end
  let_go()
  local p = player()
  expect(room() ~= "rm_level_intro" or (p and math.abs(p.x - x) < 12 and math.abs(p.y - y) < 12),
         what .. (p and (" (stands at " .. math.floor(p.x) .. ", " .. math.floor(p.y) .. ")") or ""))
end

local function use() key.press("enter") frames(45) end
local function take() key.hold("enter") frames(40) key.release("enter") end

key.press("f")
walk(432, 2560, "out of the glade")
walk(400, 2530, "past the torch")
walk(300, 2450, "into the clearing")
walk(224, 2290, "to the shed")
use()
walk(224, 2150, "into the shed")
take()
expect(global.inventory_melee, "the knife is the player's")
walk(224, 2290, "out of the shed")
walk(350, 2400, "across the clearing")
walk(460, 2400, "into the hollow")
walk(500, 2290, "behind the trees")
walk(735, 2290, "to the lamp that is out")
take()
expect(global.inventory_key_steel, "the first key is the player's")
walk(512, 2290, "back")
walk(512, 1990, "up the path")
walk(408, 1980, "to the gate")
walk(408, 1870, "before the gate")
use()
walk(408, 1760, "into the garden")
walk(440, 1700, "onto the path")
walk(440, 1560, "before the house")
use()
walk(440, 1400, "into the house")
expect(global.storage06 == 1, "the ground floor is the second stage")
walk(400, 1370, "towards the library")
walk(250, 1370, "into the library")
take()
expect(global.inventory_key_brass, "the brass key is the player's")
walk(400, 1370, "out of the library")
walk(456, 1215, "before the stairs")
use()
walk(456, 1000, "up the stairs")
walk(456, 850, "into the corridor")
walk(768, 850, "along the corridor")
walk(768, 820, "before the nursery")
use()
walk(768, 680, "into the nursery")
walk(800, 670, "to the bed")
take()
expect(global.inventory_key_copper, "the copper key is the player's")
walk(768, 690, "back to the door")
walk(768, 850, "out of the nursery")
walk(488, 850, "along the corridor again")
walk(488, 822, "before the gallery")
use()
walk(488, 570, "through the gallery")
use()
walk(488, 460, "to the feast")
walk(640, 440, "round the table")
walk(640, 230, "past the table")
walk(488, 218, "before the last door")
use()
walk(488, 60, "out")
wait_until(function() return first("obj_level_end") ~= nil or room() ~= "rm_level_intro" end, 600)
expect(global.level_next == "rm_level_mansion", "the way leads on to the mansion")
