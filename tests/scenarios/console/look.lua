-- What the open console shows.
require("main_menu").open()
go "rm_hall"
frames(60)
key.press "f3"
frames()
screenshot "empty.png"
key.text "spawn obj_monster_wandering ~-10 ~40 e_name=\"somebody\" e_target=\"a_door_far_away\" and more words than fit into a row"
frames()
for _ = 1, 40 do key.press "left"; frames() end
screenshot "long_line.png"
local function written(row)
  for y = 71 + 8 * row, 75 + 8 * row do
    for x = 0, 319 do if pixel(x + 0.25, y + 0.25) > 200 then return true end end
  end
end
expect(written(0) and written(1) and not written(2), "two rows")
