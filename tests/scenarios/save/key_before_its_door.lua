-- A small thing has swallowed the key to a locked door. Given back, the key drifts about, but it stays on this side.
local games = require "saved_games"
local player = require("hall").open()
global.cheat_notarget = true
local door = create("ent_door", player.x + 80, player.y, {e_name = "door", e_door_key = 4, e_door_key_color = 77})
frames(5)
local before = first("obj_doorwall").bbox_left
local eater = create("obj_monster_spawn_claudia", player.x + 20, player.y - 100)
local key = {type = "obj_key", key_color = 77, e_name = "key"}
eater.swallowed_objects = {{type = "obj_item"}, {type = "obj_item"}, key}
destroy(eater)
key = named "key"
expect(key.speed > 1, "the third of three drifts away")
local function turns_back(when)
  local furthest = 0
  for _ = 1, 150 do
    furthest = math.max(furthest, named "key".x)
    frames()
  end
  expect(furthest > before - 10 and furthest < before, when .. " it turns back at the door")
end
key.x, key.y, key.direction = before - 30, player.y, 0
turns_back "At first"
key.x, key.direction = before - 120, 0
games.save(1)
games.load(1)
turns_back "After a load"
