-- A level begins with its controllers in place; the world stands still for one frame, then the game is saved.
require("main_menu").open()
go("rm_hall")
frames(1)
expect(global.game_freeze, "the first frame stands still")

local depths = {obj_controller = -15860, obj_combat_system = -15870, obj_Cursor = -15880, obj_save_menu = -15890,
                obj_pause = -15900, obj_scriptedSequence = -15910, obj_gamecontroller = -15920,
                obj_dev_controller_bot = 0}
for name, depth in pairs(depths) do
  expect(count(name) == 1, "there is one " .. name)
  expect(first(name).depth == depth, name .. " has its place in front of the others")
end
local player, cursor = first("obj_Player"), first("obj_Cursor")
expect(cursor.x == player.x and cursor.y == player.y + 24, "the cursor stands in front of the player, who faces down")

expect(not exists("save/nocthera_auto.nsave"), "nothing is saved yet")
frames(1)
expect(not global.game_freeze, "the second lets the world go")
expect(exists("save/nocthera_auto.nsave"), "and saves the game")
local any, auto = log():find("SAVE_ANY", 1, true), log():find("SAVE_AUTO", 1, true)
expect(any and auto and any < auto, "observers hear of any save before they hear of an autosave")

-- A second set of controllers leaves at once.
global.sequence_enabled = true
first("obj_controller").secretMessage = true
for name in pairs(depths) do create(name, 10, 10) end
frames(1)
for name in pairs(depths) do expect(count(name) == 1, "a second " .. name .. " is gone at once") end
expect(global.sequence_enabled and first("obj_controller").secretMessage, "and has changed nothing")

-- One level serves all difficulties.
for _, case in ipairs{{difficulty = 2, there = 1}, {difficulty = 3, there = 0}} do
  global.difficulty = case.difficulty
  create("obj_item", 528, 480, {f_difficulty_hard = 0, e_auto_pickup = false})
  frames(1)
  expect(count("obj_item") == case.there, "pickup without its flag on difficulty " .. case.difficulty)
  for _, item in ipairs(all("obj_item")) do destroy(item) end
end
