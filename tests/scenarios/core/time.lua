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

-- A map that writes nonsense into the time step, in the middle of a frame, neither loses the camera nor hangs the game.
local player = require("hall").open()
local level = first "obj_controller"
for _, written in ipairs{0, -5, 1e9} do
  create("ent_programmer", 0, 0, {e_prog_target = "!Global", e_prog_parm = "delta_speed", e_prog_value = written, e_activated = true})
  frames(1)
  expect(global.delta_speed == written, "a map may write " .. written)
  player.x = player.x + 20
  frames(90)
  near(level.x, player.x, 80, "the camera follows after " .. written)
end
