-- A map in the variants of the arcade: everything exchanged by chance, lanterns in place of monsters, late laps.
local tiled = require "tiled"

start{
  args = {"-map", "maps/run.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
  files = {["maps/run.tmj"] = tiled.map{
    width = 60, height = 40, properties = {level_lightmap = "#ff808080"},
    layers = {tiled.things{
      {"obj_Player", 480, 320},
      {"obj_item_map", 400, 250, properties = {e_target = "secret", e_name = "treasure", e_tag = "gold"}},
      {"obj_item_map", 440, 250, properties = {randomrun_immunity = true}},
      {"obj_monster_lost", 340, 400, properties = {drop = "obj_key_brass", e_target = "gate"}},
      {"obj_monster_lost", 600, 400, properties = {randomrun_immunity = true, lantern_immunity = true}},
      {"obj_monster_howling", 620, 200},
      {"obj_trigger_autosave", 600, 500},
      {"ent_counter", 0, 0, properties = {e_name = "secret", e_counter = 9}},
      {"ent_counter", 0, 0, properties = {e_name = "gate", e_counter = 9}},
    }},
  }},
}
wait_until(function() return room() == "rm_custommap" end, 600)
global.cheat_notarget = true
frames(5)

-- The next game on it is played in these variants.
local function restart(variants)
  for _, name in ipairs{"gamemode_randomrun", "gamemode_lanterns"} do global[name] = variants[name] == true end
  first "obj_controller".of_last_game = true
  for _, name in ipairs{"escape", "up", "enter"} do
    key.press(name)
    frames(2)
  end
  frames(3)
  expect(not first "obj_controller".of_last_game, "a new game")
  if global.level_lantern and not global.gamemode_lanterns then restart(variants) end  -- one in 26 is invaded
end
local function types(kind)
  local names = {}
  for _, thing in ipairs(all(kind)) do names[thing.type] = (names[thing.type] or 0) + 1 end
  return names
end
local function activations(name) return named(name).e_term_counter end

restart{}
expect(count "obj_item_map" == 2 and count "obj_monster_lost" == 2 and count "obj_monster_howling" == 1,
       "an ordinary run is as its maker meant it")

-- What waits for a pickup or a death waits for what came in its place.
local drawn = {}
for run = 1, 12 do
  restart{gamemode_randomrun = true}
  expect(count "obj_item" == 2 and count "obj_enemy" == 3, "as many as before")
  expect(types "obj_item" .obj_item_map and types "obj_enemy" .obj_monster_lost == 1, "the immune stay")
  expect(count "obj_enemy_flying" >= 1, "what flies flies")
  local harmless = types "obj_enemy" .obj_monster_exhausted or 0  -- nobody has to kill them
  expect(global.stats_kills_goal == 3 - harmless and global.stats_items_goal == 2, "the goals hold")
  drawn[named "treasure".type] = true
end
local kinds = 0
for _ in pairs(drawn) do kinds = kinds + 1 end
expect(kinds > 3, "each run is another: " .. kinds)
expect(activations "secret" == 0 and activations "gate" == 0 and count "obj_key" == 0, "nothing was found and nobody died")
local treasure, monster = named "treasure"
expect(treasure.e_tag == "gold", "the treasure kept its tag")
for _, one in ipairs(all "obj_enemy") do
  if one.e_target == "gate" then monster = one end
end
expect(monster and monster.type ~= "obj_monster_lost", "another monster guards the gate")
destroy(monster)
treasure.e_auto_pickup = true
first "obj_Player".x, first "obj_Player".y = treasure.x, treasure.y
frames(3)
expect(activations "secret" == 1 and activations "gate" == 1 and count "obj_key" == 1, "now they are")

-- Whatever the lists name exists, and is of the right family.
for list, family in pairs{vanilla_itemlist = "obj_item", vanilla_monsterlist = "obj_enemy",
                          vanilla_monsterlistfly = "obj_enemy_flying"} do
  for _, name in ipairs(global[list]) do
    local before = count(family)
    local one = create(name, 480, 200)
    expect(count(family) == before + 1, name .. " in " .. list)
    destroy(one)
  end
end

-- The lists are the player's to change; a script's changes last for a level.
global.monsterlist, global.monsterlist_size, global.auto_reset_loot_tables = {"obj_monster_horror"}, 0, true
restart{gamemode_randomrun = true}
expect(#global.monsterlist > 1 and global.monsterlist_size == #global.monsterlist - 1, "back to the usual monsters")
global.monsterlist, global.monsterlist_size = {"obj_monster_horror"}, 0
restart{gamemode_randomrun = true}
expect(types "obj_enemy" .obj_monster_horror, "the player's own list holds")

-- Lanterns come in the places of the others, and the level goes dark.
restart{gamemode_lanterns = true}
expect(count "obj_monster_lantern" == 2 and count "obj_enemy" == 1, "two lanterns, and the immune one")
expect(global.level_lantern and global.level_lightmap == 0 and global.level_lightmap_alpha == 1, "darkness")
expect(activations "gate" == 1 and count "obj_key" == 1, "what the monsters guarded is free")
expect(playing "music_arcL_intro", "the lanterns' own music")

-- From the fourth lap on nothing saves by itself.
restart{}
for laps = 3, 4 do
  local director = first "obj_scriptedSequence"
  local scene = director.scene
  scene[2] = 0  -- the level begins anew
  director.scene, global.gamemode_deathrun = scene, laps
  frames(1)
  expect(#all "obj_trigger_autosave" == 4 - laps, "autosaves on lap " .. laps)
end
