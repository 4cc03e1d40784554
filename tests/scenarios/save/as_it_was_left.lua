-- A custom map is found as it was left: after a load, after the personal hell, and exported as a map of its own.
local games = require "saved_games"
local tiled = require "tiled"

local red_floor = {}
for cell = 1, 40 * 30 do red_floor[cell] = 1 end
local annex = tiled.map{width = 40, height = 30, layers = {
  tiled.tiles(red_floor, {properties = {depth = 9000}}),
  tiled.things{
    {"obj_solidwall", 0, 0, width = 64, height = 32, properties = {e_name = "AnnexWall"}},
    {"obj_cycler_bed1", 96, 20}, {"obj_light_small_blue", 120, 20}, {"obj_window", 32, 20},
    {"obj_dev_materials_stone", 0, 40, width = 96, height = 96},
  }}, tilesets = {{firstgid = 1, name = "floor", image = "floor.png", tilewidth = 16, tileheight = 16, tilecount = 1,
                   columns = 1, imagewidth = 16, imageheight = 16, margin = 0, spacing = 0}}}
local map = tiled.map{width = 60, height = 40, properties = {level_lightmap = "#ffffffff"}, layers = {tiled.things{
  {"obj_Player", 200, 300},
  {"ent_forceload_area", 0, 0, width = 960, height = 640, properties = {e_activated = true}},  -- nothing sleeps
  {"obj_solidwall", 300, 100, width = 64, height = 16, properties = {e_name = "Corner"}},
  {"obj_solidwall", 300, 100, width = 32, height = 64, properties = {e_name = "Wall"}},
  {"obj_solidwall", 300, 200, width = 32, height = 64, properties = {e_name = "Moved"}},
  {"ent_button", 100, 100, properties = {e_name = "Lever", e_target = "WallGoes", e_refresh = -1}},
  {"ent_destroyer", 100, 120, properties = {e_name = "WallGoes", e_destroy_target = "Wall",
                                           e_sort_method = 1, e_sort_type = "obj_solidwall"}},
  {"obj_conveyor_roller", 400, 60}, {"obj_conveyor_roller", 432, 60},
  {"ent_destroyer", 400, 30, properties = {e_name = "BeltsHalt", e_destroy_target = "!Any", e_sort_method = 3,
                                           e_sort_position = 9, e_sort_type = "obj_conveyor_roller"}},
  {"obj_interact_medtumba", 200, 40}, {"obj_interact_medtumba", 240, 40},
  {"obj_interact_pillar", 260, 400, width = 64, height = 128},
  {"obj_character", 500, 300, properties = {config_file = "characters/coward.json", name = "Dead"}},
  {"obj_character", 540, 300, properties = {config_file = "characters/coward.json", name = "Alive"}},
  {"ent_prefaber", 600, 400, properties = {e_name = "Annex", e_pref_file = "!prefab_annex",
                                           e_pref_create_tile_layers = true}},
  {"ent_spawner", 700, 100, properties = {e_name = "Spawn", e_spawn = "obj_cycler_boxA", e_set_name = "Box"}},
  {"ent_spawner", 700, 140, properties = {e_name = "Shoot", e_spawn = "obj_explosion"}},
}}}
local floor = tiled.png(16, 16, function() return 200, 40, 40 end)

start{args = {"-map", "maps/left.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {
  ["maps/left.tmj"] = map, ["maps/left/!prefab_annex.tmj"] = annex, ["maps/floor.png"] = floor,
  ["maps/left/floor.png"] = floor}}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(10)
global.cheat_notarget = true

local function character(name)
  for _, one in ipairs(all "obj_character") do if one.name == name then return one end end
end
local function wall(name)
  for _, one in ipairs(all "obj_solidwall") do if one.e_name == name then return one end end
end

for _, name in ipairs{"Lever", "BeltsHalt", "Annex", "Spawn"} do activate(named(name)) end
console "enable complex commands"
console "spawn obj_cycler_boxb 720 200"
wall("Moved").x = 340
character("Dead").wounds = 0
character("Alive").x = 560
local cabinets = all "obj_interact_medtumba"
cabinets[1].empty, cabinets[2].empty = true, false
frames(10)

local function is_as_it_was_left(when)
  expect(not wall "Wall" and wall "Corner", when .. " the wall that the lever took away is gone, and not the other in its corner")
  near(wall("Moved").x, 340, 0, when .. " another stands where it was moved")
  expect(count "obj_conveyor_roller" == 0, when .. " the belts stand still")
  local built = wall "AnnexWall"
  expect(built and built.sprite_width == 64 and built.x == 600, when .. " the annex has its wall")
  for _, kind in ipairs{"obj_cycler_bed1", "obj_light_small_blue", "obj_window", "obj_dev_materials_stone",
                        "obj_cycler_boxA", "obj_cycler_boxB"} do
    expect(count(kind) == 1, ("%s there is one %s, not %d"):format(when, kind, count(kind)))
  end
  expect(named "Box", when .. " what was spawned has its name")
  cabinets = all "obj_interact_medtumba"
  expect(cabinets[1].empty and not cabinets[2].empty, when .. " only the emptied cabinet is empty")
  near(first("obj_interact_pillar").sprite_height, 128, 0.01, when .. " the pillar is as large as the map has it")
  expect(character("Dead").wounds == 0, when .. " the dead are dead")
  frames(30)
  local red, green = pixel(60, 180)
  expect(red > 150 and green < 100, when .. " the annex has laid its red floor")
  near(character("Alive").x, 560, 20, when .. " and who lives stands where they stood")
end
is_as_it_was_left "At first"

activate(named "Shoot")
local before = json(games.save(1))
games.load(1)
is_as_it_was_left "After a load"
expect(count "obj_explosion" == 0, "an explosion is over")
local after = json(games.save(2))
for _, list in ipairs{"gone_data", "come_data", "prefab_data"} do
  expect(#after[2].rm_custommap_instances[list] == #before[2].rm_custommap_instances[list], list .. " doesn't grow")
end
games.load(2)
is_as_it_was_left "After a second load"

games.lose_the_mind_and_come_back()
is_as_it_was_left "After the personal hell"

console "level dump"
start{args = {"-map", "maps/again.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
      files = {["maps/again.tmj"] = read "dumped_levels/level_dump.tmj"}}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(10)
expect(not wall "Wall" and wall("Moved").x == 340 and wall "AnnexWall", "Exported, the walls are as they were left")
expect(count "obj_conveyor_roller" == 0 and count "obj_cycler_boxA" == 1 and named "Box", "and so is the rest")
