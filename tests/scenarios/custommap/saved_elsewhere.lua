-- A game saved in a map from anywhere on the disk goes on there, also after the program was closed.
local tiled = require "tiled"
local folder = os.tmpname()
os.remove(folder)
os.execute("mkdir -p " .. folder .. "/mine")
local function put(name, text) io.open(folder .. "/" .. name, "wb"):write(text):close() end
put("mine/gate.png", tiled.png(8, 8, function() return 200, 0, 0 end))
put("mine.tmj", tiled.map{width = 40, height = 30, layers = {tiled.things{
  {"obj_Player", 160, 120}, {"ent_door", 200, 120, properties = {e_name = "gate", e_sprite = "gate", e_mask = "gate", e_sprite_frames = 1}},
  {"ent_writer", 0, 0, properties = {e_name = "writer", e_write_file = "values", e_write_input = "new"}}}}})
os.execute("truncate -s 300M " .. folder .. "/mine/values.txt")

start{args = {"-map", folder .. "/mine.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(10)
activate(named "writer")
expect(io.open(folder .. "/mine/values.txt"):seek "end" == 300 << 20, "a file that can't be read isn't written over")
global.game_freeze, global.game_save_slot, global.game_save_block = true, 0, true
wait_until(function() return not global.game_save_block end, 100)

require("main_menu").open{keep = true}
for _, name in ipairs{"enter", "down", "enter", "enter"} do
  frames(3)
  key.press(name)
end
wait_until(function() return room() == "rm_custommap" end, 60)
frames(10)
expect(named "gate" and log():find("mine/gate.png", 1, true), "with its own pictures")
expect(first("obj_Player").e_sprite == "", "as the character that the player has built")
expect(#boxes() == 0, table.concat(boxes(), "\n"))

-- So does one in the second map of a chain, up to the third.
local function leads_to(next_map)
  return tiled.map{width = 40, height = 30, layers = {tiled.things{{"obj_Player", 160, 120},
    {"ent_changelevel", 0, 0, properties = {e_name = "exit", e_level_next = next_map, e_assets_folder_entry = true}}}}}
end
for name, next_map in pairs{["tour.tmj"] = "two", ["tour/two.tmj"] = "three", ["tour/three.tmj"] = ""} do
  os.execute("mkdir -p " .. folder .. "/tour")
  put(name, leads_to(next_map))
end
start{args = {"-map", folder .. "/tour.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(10)
activate(named "exit")
frames(10)
local games = require "saved_games"
games.save(1)
games.load_after_a_new_start()
frames(10)
activate(named "exit")
frames(10)
expect(global.custommap_name == folder .. "/tour/three.tmj" and #boxes() == 0, "the third map: " .. table.concat(boxes(), "\n"))
os.execute("rm -r " .. folder)
