-- Furniture that the player can use.
local hall = require "hall"
local player = hall.open{seed = 5}

local function put(kind, fields)
  for _, old in ipairs(all "obj_interact_usable") do destroy(old) end
  local thing = create(kind, 500, 300, fields)
  hall.stand_at(500, thing.y + (kind == "obj_interact_fridge" and 22 or 10))
  frames(2)
  return thing
end
local function use(n)
  key.press "enter"
  frames(n or 2)
end

local fridge = put "obj_interact_fridge"
use(40)
expect(fridge.fridge_open and fridge.image_index == 6 and playing "sound_FX_fridgeOpen", "a fridge opens")
use(12)
expect(not playing "sound_FX_fridgeClose", "its door takes a while")
frames(18)
expect(not fridge.fridge_open and fridge.image_index == 0 and playing "sound_FX_fridgeClose", "and shuts")

local basin = put "obj_interact_washbasin"
use(60)
expect(basin.used and basin.image_index >= 3 and basin.image_index < 8, "a tap is turned on")
use(2)
expect(not basin.used and basin.image_index >= 8, "and off, even in a hurry")
frames(40)
expect(basin.image_index == 0, "the last drops fall")

local toilet = put "obj_interact_toilet"
use(2)
expect(playing "sound_FX_toiletFlush", "a toilet flushes")
local whirls, before = 0, 0
wait_until(function()
  if toilet.image_index < before then whirls = whirls + 1 end
  before = toilet.image_index
  return not toilet.used
end, 200)
expect(whirls == 2 and toilet.image_index == 0, "and its water whirls twice")

local hearth = put "obj_interact_fireplace"
use(10)
expect(hearth.fireplace_activated and playing "sound_FX_fire" and playing "sound_FX_fireplace", "a fire is lit")
use(2)
expect(hearth.fireplace_activated, "and can't be put out by hand")
hearth.fireplace_activated = false
frames(2)
expect(hearth.image_index == 0 and not playing "sound_FX_fire" and playing "sound_FX_torchOff", "but by a map")

local fish = put "obj_interact_fishSuperMansion"
frames(120)
expect(fish.image_index < 7, "a fish swims")
use(2)
wait_until(function() return fish.image_index >= 13 end, 200)
wait_until(function() return fish.image_index == 0 end, 30)
expect(fish.image_index == 0, "and jumps when it is asked to")

-- The valve needs no free line, only a whole pipe.
local valve = create("obj_interact_indust5", 500, 300)
hall.stand_at(500, 322)
frames(2)
use(2)
expect(valve.used, "a valve is turned")
frames(40)
expect(valve.tubeGas and count "obj_gas" == 1, "and lets the gas out")

-- The stove: nineteen uses from rest to the blast.
player = hall.enter()
local stove = put("obj_interact_plita")
local horror = create("obj_monster_exhausted_claudia", 400, 300)
local kills = global.stats_kills
global.player_health = 100
use(4)
use(40)  -- lost, for the door still opens
expect(stove.plita_state == 2, "a use while its door opens is lost")
use(40)
expect(stove.plita_state == 3, "the door shuts")
use(4)
use(20)
expect(stove.plita_state == 4 and stove.plita_activated and stove.image_index >= 1, "the first burner burns")
for _ = 5, 18 do use(4) end
expect(stove.plita_state == 11 and count(horror.type) == 1, "after eighteen uses it still stands")
use(2)
expect(stove.plita_state == 12 and count("obj_part_explo_piece") == 0, "the last click is quiet")
key.press "escape"
frames(20)
expect(global.game_freeze and stove.image_index < 1, "a pause keeps it from the blast")
key.press "escape"
frames(20)
expect(count "obj_monster_exhausted_claudia" == 0, "then it tears apart who stands a hundred pixels away")
expect(global.stats_kills == kills, "for which nobody blames the cook")
expect(global.player_health == 10, "who lives, barely")
expect(service "ACHIEVEMENT_COOK" == 1, "and is honoured")

-- What falls out of a cabinet comes to whoever stands before it, and never ends up under it.
for _, side in ipairs{{12, "before"}, {-14, "behind"}} do
  local cabinet = put("obj_interact_tumba")
  cabinet.empty = false
  player.x, player.y = 500, 300 + side[1]
  player.xx, player.yy = player.x, player.y
  frames(2)
  cabinet.used = true
  wait_until(function() return count "obj_item" > 0 end, 200)
  frames(60)
  local item = first "obj_item"
  expect(item.y >= cabinet.y + 14, "it lies in front for who stands " .. side[2] .. ": " .. item.y - cabinet.y)
  destroy(item)
end
