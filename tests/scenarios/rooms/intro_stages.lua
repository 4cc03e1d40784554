-- The intro can be skipped stage by stage: whoever skips one stands where the next begins, and that stage is there.
require("main_menu").open()
global.config_controls = 2
go "rm_level_intro"
frames(30)
for stage, brought in ipairs{"Claudia", "TakePlates", "Present"} do
  console "skip"
  frames(30)
  local player = first "obj_Player"
  expect(global.storage06 == stage, "stage " .. stage .. " begins")
  expect(player.player_in_zone and not player.player_stuck, "the player stands free at " .. player.x .. ", " .. player.y)
  expect(named(brought), "and finds what belongs to it")
end
console "skip"
frames(10)
expect(room() == "rm_level_mansion", "after the feast comes the mansion")
expect(#boxes() == 0, "no message box")
