-- The cathedral: who rings its bell is hunted to the choir, and heard out there.
local walker = require "walker"
local levels = require "levels"
local hall = require "hall"
require("main_menu").open()

local function enter(x, y)
  go "rm_level_cathedral"
  frames(90)
  hall.stand_at(x, y)
  frames(120)
  return first "obj_Player"
end
local function gap(a, b) return math.sqrt((a.x - b.x) ^ 2 + (a.y - b.y) ^ 2) end
local function gate()
  for _, door in ipairs(all "ent_door") do if door.e_name == "Choir" then return door end end
end

-- The carpet goes on beneath the blood.
local map = json(read "rooms/rm_level_cathedral.tmj")
local cells = {}
for _, layer in ipairs(map.layers) do cells[layer.name] = layer.data end
local red = 0
for i, tile in ipairs(cells.drag) do if tile ~= 0 and cells.carpets[i] ~= 0 then red = red + 1 end end
expect(red > 20, "nothing cuts the carpet")

-- Her friends hang side by side.
local player = enter(944, 560)
for _, friend in ipairs{"hangedClaudia", "chainDismas", "chainGestas"} do
  local body = first("obj_interact_" .. friend)
  expect(body and math.abs(body.x - player.x) < 120 and player.y - body.y < 100, friend .. " is in the picture")
end

-- What souls cost is told with the sorcery that shows them.
global.cheat_notarget, global.cheat_godmode = true, true
enter(1290, 1420)
for _ = 1, 4 do
  if global.inventory_sorcery == 0 then
    walker.to({x = 1334, y = 1402}, "to the sorcery")
    walker.take()
  end
end
wait_until(function() return named("say_thoughts_41").e_progress end, 120)

-- Whoever kneels behind the bell turns round as somebody comes between the seats.
global.cheat_notarget = false
player = enter(208, 420)
global.inventory_key_brass = true
walker.to({x = 208, y = 310}, "into the tower")
local ringer = first "obj_monster_horror"
expect(not ringer.on_alert and ringer.y < player.y - 150, "somebody kneels behind the bell")
walker.walk(208, 250, "between the seats")
wait_until(function() return ringer.on_alert and ringer.direction > 180 end, 120)
destroy(ringer)

-- The bell lets somebody in, who comes up to it and follows her.
local function ring()
  for _, entity in ipairs(all "ent_destroyer") do if entity.e_name == "PewsGo" then activate(entity) end end
  walker.to "Rope"
  walker.use()
  expect(global.sequence_enabled, "she sees what the bell does")
  wait_until(function() return not global.sequence_enabled end, 1200)
  return first "obj_monster_nightmare"
end
local hunter = ring()
wait_until(function() return gap(hunter, player) < 60 end, 2400)
global.cheat_notarget = true  -- she gets past
walker.to({x = 560, y = 660}, "into the nave")
global.cheat_notarget = false
local behind = gap(hunter, player)
frames(900)
expect(gap(hunter, player) < behind / 2, "it doesn't lose her")

-- The gate falls shut between them, and all that she says is heard.
local function walk_into_the_choir()
  walker.to({x = 944, y = 290}, "to the choir's gate")
  key.hold "w"
  wait_until(function() return global.sequence_enabled end, 120)
  key.release "w"
  for _, other in ipairs(all "obj_enemy") do  -- no gate falls on somebody
    if other.type ~= "obj_monster_nightmare" then destroy(other) end
  end
  local pages = 0
  wait_until(function()
    for page = 122, 126 do
      if named("diag_" .. page).e_progress then pages = math.max(pages, page - 121) end
    end
    key.press "enter"
    frames(5)
    return not global.sequence_enabled
  end, 400)
  expect(pages == 5, "five pages")
end
walk_into_the_choir()
expect(not gate().e_door_open and hunter.y > gate().y, "it stands outside")
walker.to({x = 944, y = 262}, "back to the gate")
walker.use()
expect(gate().e_door_open, "whoever wants to meet it opens by hand")

-- Once it is dead the gate stays open.
global.cheat_notarget = true
player = enter(208, 420)
global.inventory_key_brass = true
hunter = ring()
console "kill all"
frames(60)
expect(not first "obj_monster_nightmare", "it is dead")
walk_into_the_choir()
expect(gate().e_door_open, "nobody needs to be kept out")
levels.talk_until(function() return not global.sequence_enabled end)
