-- What a wandering monster sees and hears of the player, who stands in the middle of an empty hall.
require("main_menu").open()

local function is_alert(case)
  go("rm_hall")
  frames(3)
  local player = first("obj_Player")
  -- The view leans to where the player aims; what lies beyond it sleeps.
  mouse.move(10, 120)
  frames(60)
  if case.wall then create("obj_legacy_wall", player.x - 90, player.y - 32, {image_xscale = 0.5, image_yscale = 4}) end
  global.flashlight = case.flashlight or false
  global.personal_god = case.back or false
  local monster = create("obj_monster_wandering", player.x - case.distance, player.y, {direction = case.facing or 0})
  frames(2)
  expect(count("obj_monster_wandering") == 1, "the monster is awake")
  return monster.on_alert
end

for _, case in ipairs{
  {"far away in the light of the flashlight", distance = 300, flashlight = true, alert = true},
  {"far away in the dark", distance = 300, alert = false},
  {"near", distance = 150, alert = true},
  {"near, at its side", distance = 150, facing = 50, alert = false},
  {"near, behind a wall", distance = 150, wall = true, alert = false},
  {"near, just back from the personal hell", distance = 150, back = true, alert = true},
} do
  expect(is_alert(case) == case.alert, "the player is " .. case[1] .. ": alert " .. tostring(case.alert))
end

-- A shot is heard behind a monster's back up to 180 pixels away, whoever of the two came into the room first.
for _, case in ipairs{{distance = 170, alert = true}, {distance = 190, alert = false},
                      {distance = 170, alert = true, player_first = false}} do
  go("rm_hall")
  frames(3)
  local x, y = first("obj_Player").x, first("obj_Player").y
  if case.player_first == false then destroy(first("obj_Player")) end
  local monster = create("obj_monster_wandering", x - case.distance, y, {direction = 180})
  if case.player_first == false then create("obj_Player", x, y) end
  global.config_controls, global.inventory_fireball, global.current_spell = 0, true, 1
  mouse.move(300, 120)
  frames(5)
  expect(not monster.on_alert, "it doesn't notice who stands behind it")
  key.hold("e")
  frames(10)
  key.release("e")
  frames(2)
  expect(count("obj_fireball") == 1, "a shot was fired")
  expect(monster.on_alert == case.alert, "fired " .. case.distance .. " pixels away: alert " .. tostring(case.alert))
end
