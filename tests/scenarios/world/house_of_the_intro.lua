-- Whatever invites to be used in the kitchen and the bath of the intro answers with motion.
require("main_menu").open{seed = 2}
global.config_controls = 2
go("rm_level_intro")
frames(250)  -- the title
local player = first("obj_Player")

-- Not one of a kind below it.
local function only(kind)
  for _, thing in ipairs(all(kind)) do
    if thing.type == kind then return thing end
  end
end

local function walk_up_and_use(kind, x, y)
  player.x, player.y, player.xx, player.yy = x, y, x, y
  wait_until(function() return only(kind) end, 200)
  frames(60)
  key.hold "w"
  frames(60)
  key.release "w"
  local thing, moved = only(kind), false
  local look, frame = thing.sprite_index, thing.image_index
  key.press "enter"
  for _ = 1, 30 do
    frames(1)
    moved = moved or thing.image_index ~= frame or thing.sprite_index ~= look
  end
  expect(moved, kind .. " answers")
end

walk_up_and_use("obj_interact_fridge", 655, 1285)
walk_up_and_use("obj_interact_kitchenTumba1", 692, 1285)
walk_up_and_use("obj_interact_plita", 722, 1285)
walk_up_and_use("obj_interact_kitchenTumba2", 748, 1285)
walk_up_and_use("obj_interact_kitchenTumba3", 772, 1285)
walk_up_and_use("obj_interact_washbasin", 632, 650)
walk_up_and_use("obj_interact_toilet", 664, 650)
walk_up_and_use("obj_interact_medtumba", 698, 650)
