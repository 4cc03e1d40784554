-- What a wandering monster sees and hears of the player, who stands in the middle of an empty hall.
start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 600)

local function is_alert(case)
  go("rm_entitytest")
  frames(3)
  local player, cursor = first("obj_Player"), first("obj_Cursor")
  -- The view leans to where the player aims; what lies beyond it sleeps.
  mouse.move(0, 480)
  cursor.x = player.x - 200
  frames(60)
  if case.wall then create("obj_legacy_wall", player.x - 90, player.y - 32, {image_xscale = 0.5, image_yscale = 4}) end
  global.flashlight = case.flashlight or false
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
} do
  expect(is_alert(case) == case.alert, "the player is " .. case[1] .. ": alert " .. tostring(case.alert))
end
