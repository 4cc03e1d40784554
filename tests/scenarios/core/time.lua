-- The time step is thirtieths of a second; a room's first three frames count as a sixtieth.
start{fps = 10, args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 600)
local steps = {}
for frame = 1, 4 do
  frames()
  steps[frame] = global.delta_speed
end
expect(steps[1] == 0.5 and steps[2] == 0.5 and steps[3] == 0.5, "the first three frames of a room")
near(steps[4], 3, 1e-9, "a tenth of a second")

-- Winter holidays are decided as the program starts. What a map may read, nobody can change.
for date, christmas in pairs{["2026-12-20"] = 0, ["2026-12-21"] = 1, ["2027-01-11"] = 1, ["2027-01-12"] = 0} do
  start{date = date}
  expect(global.read_only_constants["IS_CHRISTMAS_TIME"] == christmas, date)
end
