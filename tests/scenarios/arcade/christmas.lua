-- At Christmas every new level brings a gift and six snowmen; the story's own evening stays undisturbed.
for _, case in ipairs{{"2026-12-20", 0}, {"2026-12-21", 6}, {"2027-01-11", 6}, {"2027-01-12", 0}} do
  local date, snowmen = table.unpack(case)
  start{args = {"-nologo"}, date = date .. " 20:00"}
  wait_until(function() return room() == "rm_menu_main" end, 900)
  go "rm_entitytest"
  local gifts = 0
  for _ = 1, 5 do
    frames(1)
    gifts = math.max(gifts, count "obj_event_gift")  -- far away it soon sleeps
  end
  expect(count "obj_monster_snowman" == snowmen, "snowmen on " .. date)
  expect(gifts == (snowmen > 0 and 1 or 0), "gifts on " .. date)
  if snowmen > 0 then
    go "rm_level_final"
    frames(5)
    expect(count "obj_monster_snowman" == 0, "nobody disturbs the last evening")
    global.gamemode_arcade = true
    go "rm_level_final"
    frames(5)
    expect(count "obj_monster_snowman" == 6, "but in the arcade")
  end
end
