-- The console can check the game's own rules.
start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 600)
console "rut"
expect(log():find("passed : ", 1, true) and not log():find("FAILED : ", 1, true), "all pass")
expect(#boxes() == 0, "nothing to tell the player")
