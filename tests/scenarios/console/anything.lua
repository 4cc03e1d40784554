-- The console may make and remove anything; the game stands it.
local function begin()
  require("main_menu").open()
  go "rm_hall"
  frames(5)
  console "sv_cheats"
  frames(3)
end

begin()
for _, name in ipairs(global.objects_lowercase_names) do
  for _, line in ipairs{"spawn " .. name .. " ~ ~40", "destroy " .. name} do
    console(line)
    frames(20)
    expect(running(), line)
    if not running() then begin() end
  end
  go "rm_hall"
end

-- The next room does without it, too.
for _, name in ipairs{"obj_gamecontroller", "obj_controller", "obj_player", "obj_cursor", "obj_combat_system"} do
  begin()
  console("destroy " .. name)
  expect(global.last_console_command_result, name)
  go "rm_menu_main"
  frames(60)
  expect(running() and room() == "rm_menu_main", "on without " .. name)
end
