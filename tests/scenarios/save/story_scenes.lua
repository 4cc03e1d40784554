-- The story's scenes are saved and loaded in their middle: what they brought is still there, and they end.
local games = require "saved_games"
local levels = require "levels"
require("main_menu").open()

local function stand_at(x, y)
  local player = first "obj_Player"
  player.x, player.y, player.xx, player.yy = x, y, x, y
  frames(10)
end
local function set_off(name)
  for _, entity in ipairs(all "obj_entity") do
    if entity.e_name == name then activate(entity) end
  end
end
local function save_and_load()
  games.save(1)
  games.load(1)
  frames(5)
end
local function scene_ends(what)
  expect(global.sequence_enabled, what .. " goes on after a load")
  wait_until(function()
    key.press "enter"
    frames(5)
    return not global.sequence_enabled
  end, 900)
end

go "rm_level_intro"
frames(10)
stand_at(494, 400)
set_off "FeastBegin"
save_and_load()
expect(named "Friend" and named "Present" and named "Candle5", "they still sit at the table")
levels.open_the_present(save_and_load)
scene_ends "the feast"
expect(not named "Friend" and not named "Candle5", "and she is alone")

go "rm_level_mansion"
frames(10)
stand_at(920, 134)
key.press "enter"
frames(30)
save_and_load()
stand_at(890, 350)
expect(not named "NewspaperSpawn" and named "PutNewspaper".e_interact_visible, "what she carries waits for its place")
key.press "enter"
frames(30)
for _ = 1, 2 do set_off "ExhibitPlaced" end
frames(30)
save_and_load()
expect(not named "GlassCase" and named "BackDoor".e_door_open, "the collection's case and its back door stay open")

go "rm_level_graveyard"
frames(10)
local night = global.level_lightmap
set_off "BrassTaken"
stand_at(1500, 150)
set_off "EngineStops"
frames(60)
save_and_load()
expect(not named "CryptWall", "the way behind the crypt stays open")
expect(global.level_lightmap ~= night, "the engine has stalled, and it is dark")
frames(300)
expect(global.level_lightmap == night and not named "HatchSeal", "it runs after a load, and opens the way out")

go "rm_level_factory"
frames(10)
stand_at(1008, 1330)
set_off "FlywheelHalts"
frames(60)
save_and_load()
scene_ends "the view of what a lever stops"
expect(named "Piston".e_door_open, "the way into the engine is open")

go "rm_level_organ"
frames(10)
stand_at(480, 390)
wait_until(function() return global.sequence_enabled end, 30)
frames(200)
save_and_load()
scene_ends "Abel's talk"

go "rm_level_cathedral"
frames(10)
stand_at(160, 186)
key.press "enter"
frames(240)
expect(global.camera_w > 400, "the nave is seen from above while the bell tolls")
save_and_load()
scene_ends "the tolling"
expect(global.camera_w == 320 and global.camera_h == 240, "she sees as before")
for _, door in ipairs(all "ent_door") do
  if door.e_name == "Choir" then expect(door.e_door_open, "the choir is open") end
end

go "rm_level_pandemonium"
frames(60)
save_and_load()
scene_ends "the way into hell"
stand_at(984, 664)
wait_until(function() return global.sequence_enabled end, 30)
frames(200)
save_and_load()
scene_ends "the meeting with her friends"
expect(first "obj_monster_exhausted_claudia" and first "obj_monster_exhausted_dismas", "they are still there")

global.storage02 = 1
go "rm_level_final"
frames(10)
stand_at(490, 560)
wait_until(function() return global.sequence_enabled end, 30)
save_and_load()
expect(global.sequence_enabled, "the last evening goes on after a load")
set_off "IntoTheSnow"
frames(200)
save_and_load()
wait_until(function()
  key.press "enter"
  frames(5)
  return room() == "rm_credits"
end, 900)
expect(#boxes() == 0, "no message box")
