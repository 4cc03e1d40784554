-- The intro can be skipped stage by stage: whoever skips one stands where the next begins, and that stage is there.
require("main_menu").open()
global.config_controls = 2
go "rm_level_intro"
frames(30)
local in_place = {
  {"DismasInTheHall", "Stage3GestasPos", "PianoClaudia1", "AbelKitchenButton", "FryingEgg", "MouseTrap4", "SofaSeat"},
  {"Stage3GestasPos", "PianoClaudia1", "PianoClaudia2", "PlateSpawn5", "WineGlassSpawn5", "TablePlate1", "MouseTrap7"},
  {"TableChairPosZoz", "Friend", "SitDown", "Present", "Candle5"},
}
for stage, names in ipairs(in_place) do
  console "skip"
  frames(30)
  local player = first "obj_Player"
  expect(global.storage06 == stage, "stage " .. stage .. " begins")
  expect(player.player_in_zone and not player.player_stuck, "the player stands free at " .. player.x .. ", " .. player.y)
  for _, name in ipairs(names) do expect(named(name), name .. " is in its place") end
  local abel = first "obj_abel"
  expect(stage < 3 and abel.x == 748 and abel.y == 1250 or stage == 3 and not abel, "Abel is where he should be")
end
console "skip"
frames(10)
expect(room() == "rm_level_mansion", "after the feast comes the mansion")

-- Nor is anybody held who sits down on the sofa after a skip.
global.storage06 = 0
go "rm_level_intro"
frames(30)
wait_until(function() return not global.sequence_enabled end, 300)
console "skip"
frames(30)
local player = first "obj_Player"
player.x, player.y, player.xx, player.yy = 92, 1260, 92, 1260
frames(10)
key.press "enter"
wait_until(function() return player.seat == 1 end, 100)
wait_until(function() return player.seat == 0 and not global.sequence_enabled end, 600)
expect(#boxes() == 0, "no message box")
