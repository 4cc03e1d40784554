-- Developers turn pages over the running game: X those in the room, Z those on the screen.
require("main_menu").open()
go "rm_hall"
frames(10)
local function press(name)
  key.press(name)
  frames(2)
end
press "x"
press "z"
expect(global.dev_level == 0 and global.dev_info == 0, "players don't")

global.developer = true
create("obj_monster_wandering", 200, 200)
for page = 1, 14 do
  press "x"
  expect(global.dev_level == page, "page " .. page .. " in the room")
end
press "x"
expect(global.dev_level == 0, "and round")
for page = 1, 13 do
  press "z"
  expect(global.dev_info == page, "page " .. page .. " on the screen")
end
key.hold "alt"
press "x"
press "z"
expect(global.dev_level == 14 and global.dev_info == 12, "back with Alt")
