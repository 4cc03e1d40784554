-- The intro can be entered at each of its stages: whoever skips one stands where the next begins.
start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 900)
global.config_controls = 2
for stage, start_of in ipairs{"HallwayStart", "Stage3Start", "Stage4Start"} do
  go("rm_level_intro")
  frames(10)
  activate(named(start_of))
  frames(10)
  local player = first("obj_Player")
  expect(global.storage06 == stage, start_of .. " begins stage " .. stage)
  expect(player.player_in_zone and not player.player_stuck, "the player stands free at " .. player.x .. ", " .. player.y)
end
