-- The logo over the beginning of a level holds the player back until it lets the level through.
require("main_menu").open()
go "rm_hall"
frames(5)
create("obj_gamelogo", 0, 0)
frames(3)
expect(count "obj_gamelogo" == 0 and global.sequence_enabled, "the player can't act")
near(wait_until(function() return not global.sequence_enabled end, 400), 200, 6, "frames of fading in and standing")

-- The end of the level takes it away.
create("obj_gamelogo", 0, 0)
frames(3)
go "rm_hall"
frames(5)
expect(not global.sequence_enabled, "the next level begins without it")
