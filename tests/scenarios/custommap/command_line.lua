-- What the program is started with: rooms, maps and aids.
local tiled = require "tiled"

local a, b = tiled.map{layers = {tiled.things{{"obj_key", 10, 10}}}}, tiled.map{layers = {tiled.things{{"obj_item", 10, 10}}}}
local function begin(arguments, achievements)
  start{args = arguments, achievements = achievements or {"ACHIEVEMENT_THEEND"}, files = {["maps/a.tmj"] = a, ["maps/b.tmj"] = b}}
  wait_until(function() return room() ~= "rm_loading" end, 600)
  return room()
end

expect(begin{"-map", "maps/a.tmj", "-nologo"} == "rm_menu_main", "the last room wins")
expect(begin{"-nologo", "-map", "maps/a.tmj"} == "rm_custommap" and first "obj_key", "so does a map")
expect(global.custommap_name == "maps/a.tmj" and global.custommap_folder == "maps/" and global.gamemode_custommap, "its place is known")
expect(begin{"-map", "a.tmj"} == "rm_custommap" and global.custommap_name == "./maps/a.tmj", "the name alone is enough for the maps folder")
expect(begin{"maps/missing.tmj", "-map", "maps/b.tmj"} ~= "rm_custommap", "only the first map is tried")
expect(log():find('unknown command line parameter "-map"', 1, true) == nil and not first "obj_item", "the second is passed over")
expect(begin{"-map", "\"C:\\Users\\me\\Nocthera\\maps\\a.tmj\""} == "rm_custommap" and global.custommap_name == "./maps/a.tmj"
  and global.custommap_folder == "./maps/", "a path of another system into the player's maps")

for _, arguments in ipairs{{"-map", "maps/a.tmj", "-nologo"}, {"-nologo", "-map", "maps/a.tmj"}, {"-nologo", "-workshop"}} do
  expect(begin(arguments, {}) == "rm_menu_main", "maps of others come after the end of the game")
  expect(log():find("No steam connection or absense of achievement ...", 1, true), "and the player learns of it")
end
expect(begin{"-workshop"} == "rm_menu_workshop", "the workshop")

-- A map from anywhere on the disk brings its own folder along, and only that.
local folder = os.tmpname()
os.remove(folder)
os.execute("mkdir -p " .. folder .. "/Nocthera/maps/far")
io.open(folder .. "/Nocthera/maps/far.tmj", "w"):write(a):close()
expect(begin{folder .. "/Nocthera/maps/far.tmj"} == "rm_custommap" and global.custommap_folder == folder .. "/Nocthera/maps/", "a map from elsewhere")
expect(begin{("../"):rep(40) .. folder:sub(2) .. "/Nocthera/maps/far.tmj"} == "rm_custommap", "also by the way from here")
os.execute("rm -r " .. folder)

begin{"-developer", "-verbose", "-window", "-dir", "somewhere", "", "a.TMJ", "-output", "-developer", "-nologo", ""}
expect(global.developer and global.game_verbose_error_mode, "aids for developers")
expect(read("config/nocthera_preferences.nconf"):find("Windowed=1", 1, true), "the window is remembered")
local _, told = log():gsub("Game started with developer = true", "")
expect(told == 1, "what follows -output is a file")
for _, text in ipairs{'undocumented command line parameter "-dir" !', 'unknown command line parameter "somewhere" !', 'unknown command line parameter "a.TMJ" !'} do
  expect(log():find(text, 1, true), text)
end
local _, empty = log():gsub("Detected empty comand line parameter !", "")
expect(empty == 1, "an empty one at the end is nothing")
