-- Left alone, the credits roll through both pieces of their music, until everybody was thanked.
require("main_menu").open()
go "rm_credits"
frames(5)
expect(playing "music_credits" and not playing "music_menu", "the first piece")
local first = wait_until(function() return playing "music_credits2" end, 20000)
expect(count "obj_red_star" > 0, "stars drift by")
local second = wait_until(function() return room() == "rm_menu_totalstats" end, 20000)
expect(first + second >= 383 * 60, "the last line has come into view")
