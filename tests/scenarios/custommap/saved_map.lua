-- A custom map is saved with its place in the chain, and loaded without a second set of its own things.
local tiled = require "tiled"
start{
  args = {"-map", "maps/saved.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
  files = {
    ["maps/saved.tmj"] = tiled.map{
      width = 60, height = 40, properties = {level_next = "rm_level_cave", customplayer_mane = 7, config_hud = 2, my_rule = 5},
      layers = {tiled.things{
        {"obj_Player", 200, 200}, {"obj_key", 240, 200, properties = {e_name = "key"}},
        {"obj_changelevel", 400, 200, width = 32, height = 32},
        {"obj_steammachinetrigger", 400, 300, width = 32, height = 32},
        {"ent_counter", 100, 100, properties = {e_name = "counter", e_counter = 5}},
      }},
    },
  },
}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(10)
expect(#all "obj_arcadeVoid" == 2, "exits of a custom map are holes")
activate(named "counter")
destroy(named "key")
for _, line in ipairs{"level enable complex commands", "global set bells 3"} do activate(create("ent_console", 0, 0, {e_command = line})) end
global.game_freeze, global.game_save_slot, global.game_save_block = true, 0, true
wait_until(function() return not global.game_save_block end, 100)

-- From the main menu, where nobody remembers the map; the last time after a new start.
for visit = 1, 3 do
  if visit == 3 then require("main_menu").open{keep = true} else go "rm_menu_main" end
  frames(10)
  global.gamemode_custommap, global.level_next, global.custommap_name = false, "rm_menu_main", ""
  for _, name in ipairs{"enter", "down", "enter", "enter"} do
    key.press(name)
    frames(3)
  end
  wait_until(function() return room() == "rm_custommap" end, 10)
  frames(10)
  expect(#all "obj_arcadeVoid" == 2 and #all "obj_changelevel" == 0, "no further holes after load " .. visit)
  expect(not named "key" and named("counter").e_term_counter == 1, "what happened has happened")
  expect(global.level_next == "rm_level_cave" and global.gamemode_custommap, "the map leads on")
  expect(global.customplayer_mane == 7 and global.config_hud == 2, "and dresses the player as before")
  expect(global.my_rule == 5 and global.bells == 3, "with all that it has made up")
end

-- Nor is a game lost that was saved in a scene without the player.
local saved_games = require "saved_games"
create("ent_spawner", 200, 200, {e_name = "back", e_spawn = "obj_Player"})
activate(create("ent_destroyer", 0, 0, {e_destroy_target = "!Any", e_sort_type = "obj_Player", e_target = "back", e_delay = 30}))
saved_games.save(1)
saved_games.load(1)
expect(not first "obj_Player", "the scene goes on")
wait_until(function() return first "obj_Player" end, 100)
expect(room() == "rm_custommap", "and brings them back")
