-- Doors: by the use key, by touch, with keys, from elsewhere, by shots, and what stands in their way.
local hall = require "hall"
local player, door = hall.open()

local function fresh(fields)
  player = hall.enter()
  fields.e_name = "door"
  door = create("ent_door", 528, 300, fields)
  hall.stand_at(528, 330)
  frames(3)
end
local function walk_up(n) key.hold("w") frames(n) key.release("w") end
local function use() key.press("enter") frames(50) end

fresh{}
walk_up(120)
expect(player.y >= 325, "a shut door stops who walks into it")
expect(count("obj_doorwall") == 1, "with a wall of its own")
use()
expect(door.e_door_open, "the use key opens it")
expect(count("obj_doorwall") == 0, "and the wall goes")
walk_up(120)
expect(player.y < 270, "one walks through")
player.x, player.y = 528, 330
use()
expect(not door.e_door_open, "the use key shuts it again")

fresh{e_sprite_frames = 2}
walk_up(60)
expect(player.y >= 325, "a door of two pictures is shut at first")
use()
walk_up(120)
expect(player.y < 270, "and open at the second")

fresh{e_useonly = false}
walk_up(150)
expect(player.y < 270, "a door for touch opens as one walks into it")

fresh{e_door_key = 2}
use()
expect(not door.e_door_open, "a locked door stays shut")
expect(playing("sound_doorLocked") or global.player_dialogue_enabled, "and says so")
global.inventory_key_brass = true
frames(5)
expect(door.e_door_key == 0 and not global.inventory_key_brass, "its key opens the lock and is spent")
use()
expect(door.e_door_open, "then it opens")

fresh{e_toggle = true}
use()
expect(not door.e_door_open, "a door that is worked from elsewhere doesn't heed the use key")
activate(door)
frames(50)
expect(door.e_door_open, "but whoever sets it off")

fresh{e_refresh = 30, e_target = "opened", e_delay = 15}
local counter = create("ent_counter", 0, 0, {e_name = "opened", e_counter = 99})
use()
frames(40)
expect(counter.e_term_counter == 1, "it tells that it has opened")
player.y = 400
frames(120)
expect(not door.e_door_open, "and shuts by itself")

fresh{e_target = "door"}
use()
expect(door.e_door_open and not door.e_activated, "one that sets off its own name stays open")

-- What level makers place turns into such a door.
local placed = {
  {"obj_doors", "spr_Door_Indust_hell", "sound_doorOpen5", 0},
  {"obj_doors", "spr_null", "sound_doorOpen3", 0},
  {"obj_door_brass", "spr_Door_Wood2", "sound_doorOpen4", 2},
}
for _, case in ipairs(placed) do
  destroy(door)
  frames(2)
  local placement = create(case[1], 300, 300, {sprite_index = case[2]})
  frames(2)
  door = first("ent_door")
  expect(door and door.e_sound == case[3] and door.e_door_key == case[4], case[1] .. " with " .. case[2])
  expect(count("obj_doors") == 0, "the placement is gone")
end
