-- The console can check the game's own rules.
require("main_menu").open()
console "rut"
expect(log():find("passed : ", 1, true) and not log():find("FAILED : ", 1, true), "all pass")
expect(#boxes() == 0, "nothing to tell the player")
