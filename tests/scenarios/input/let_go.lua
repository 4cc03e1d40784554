-- What is let go behind a menu isn't held afterwards: nobody picks up what they walk over, and the cursor follows the
-- player's hand.
require("main_menu").open()
go "rm_hall"
frames(20)
pad.connect(0, "Some Other Pad")
frames(1)
global.config_controls, global.cheat_notarget = 0, true
global.inventory_fireball, global.current_spell = true, 1
local player = first "obj_Player"
create("obj_monster_wandering", player.x + 90, player.y)
create("obj_item_plant", player.x, player.y - 40)

-- Where a shot goes while the cursor lies below the player.
local function shot()
  local cursor = first "obj_Cursor"
  cursor.x, cursor.y = player.x, player.y + 60
  key.press "e"
  frames(2)
  local ball = first "obj_fireball"
  local direction = ball.direction % 360
  destroy(ball)
  frames(40)
  return direction
end

for _, menu in ipairs{"f1", "f3", "escape"} do
  pad.hold(0, "trigger_l")
  key.hold "enter"
  frames(3)
  expect(global.interaction_down and math.abs((shot() + 90) % 360 - 90) < 30, "the player aims at the monster")
  key.press(menu)
  frames(5)
  pad.release(0, "trigger_l")
  key.release "enter"
  frames(5)
  key.press "escape"
  frames(10)
  near(shot(), 270, 30, menu .. ": shots go where the cursor lies")
  player.y = player.y - 40
  frames(5)
  expect(count "obj_item_plant" == 1, menu .. ": the plant stays where it lies")
  player.y = player.y + 40
  frames(2)
end
