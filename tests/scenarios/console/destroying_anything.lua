-- The console may remove anything; the game stands it.
for _, type in ipairs{"obj_gamecontroller", "obj_controller", "obj_Player", "obj_Cursor", "obj_combat_system", "instance"} do
  start{args = {"-nologo"}}
  wait_until(function() return room() == "rm_menu_main" end, 600)
  go "rm_entitytest"
  frames(5)
  console "sv_cheats"
  frames(3)
  console("destroy " .. type)
  frames(60)
  expect(running(), "without " .. type)
  if type ~= "instance" then
    go "rm_menu_main"
    frames(60)
    expect(running() and room() == "rm_menu_main", "on without " .. type)
  end
end
