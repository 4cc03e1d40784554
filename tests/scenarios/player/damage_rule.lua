-- The rule of damage checks itself, and leaves the running game as it was.
local player = require("hall").open()
global.player_sanity = 64
player.player_sigil_buff = 0.5
global.game_freeze = true
console "rut"
local cases = select(2, log():gsub("passed : [^\n]* health takes [^\n]* damage", ""))
expect(cases == 30, cases .. " cases")
expect(not log():find("FAILED : ", 1, true), "all pass")
expect(global.player_sanity == 64 and player.player_sigil_buff == 0.5 and count("obj_Player") == 1, "as before")
