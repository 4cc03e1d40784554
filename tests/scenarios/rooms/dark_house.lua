-- The porch's key wakes a hunter in the dark house. Whoever runs and shuts the door behind her is safe from it, on every
-- difficulty, and those who wait at the table are gone as soon as she is near.
local walker = require "walker"
require("main_menu").open()
global.config_controls = 2

local function stand_at(x, y)
  local player = first "obj_Player"
  player.x, player.y, player.xx, player.yy = x, y, x, y
  frames(20)
end

for difficulty = 1, 4 do
  global.difficulty, global.storage06 = difficulty, 0
  go "rm_level_intro"
  frames(30)
  for _ = 1, 3 do
    console "skip"
    frames(30)
  end
  for _, entity in ipairs(all "obj_entity") do
    if entity.e_name == "NewYearDark" then activate(entity) end
  end
  frames(150)
  stand_at(456, 1160)
  expect(not named "TheyWait".e_activated, "nobody waits yet")
  walker.to({x = 360, y = 1400}, "into the hall")
  walker.fetch("obj_key", "to the porch's key")
  key.hold "shift"
  walker.to({x = 456, y = 1108}, "up the stairs")
  walker.use()
  key.release "shift"
  local hunter = first "obj_monster_wandering"
  expect(hunter and hunter.on_alert, "something hunts her")
  frames(400)
  expect(named "StairsDoor".e_sprite_image == 0 and global.player_health == 100, "the door holds it back")
end

-- Upstairs somebody passes, and is gone.
stand_at(456, 940)
expect(named "WhoPasses".e_activated, "somebody passes")
frames(300)
expect(not named "WhoPasses", "she is gone")

expect(named "TheyWait".e_activated, "they wait at the table")
stand_at(494, 440)
expect(not named "TheyWait", "and are gone")

-- The door of the feast opens by itself as she comes, and the key that she presses then doesn't shut it.
local door = named "FeastDoor"
door.e_door_open, door.e_sprite_image = false, 0
stand_at(494, 426)
local player = first "obj_Player"
stand_at(494, door.y - 36)
for _ = 1, 3 do
  key.press "enter"
  frames(10)
end
expect(door.e_door_open, "it stays open for her")
