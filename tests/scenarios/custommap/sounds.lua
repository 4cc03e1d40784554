-- Entities play the sounds that lie in the map's folder.
local tiled = require "tiled"

local function relay(name, sound, x) return {"ent_activator", x, 20, properties = {e_name = name, e_sound = sound}} end
start{args = {"-nologo"}}
frames()
local bell = read "sounds/snd_menu_typing.ogg"
start{
  args = {"-map", "maps/castle.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
  files = {
    ["maps/castle/bell.ogg"] = bell,
    ["maps/castle.tmj"] = tiled.map{layers = {tiled.things{
      relay("a", "bell", 20), relay("b", "bell", 40), relay("missing", "no such sound", 60), relay("own", "snd_menu_select", 80)}}},
  },
}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(30)
local function times(text) return select(2, log():gsub(text, "")) end

activate(named "a")
activate(named "b")
activate(named "a")
expect(times 'Created and cached %d+ hash: "maps/castle/bell.ogg"' == 1, "the file is read once")
expect(times 'Get from cache %d+ hash: "maps/castle/bell.ogg"' == 1, "the second relay borrows it")
activate(named "own")
expect(playing "snd_menu_select", "the game's own sounds are there, too")

for _ = 1, 10 do
  activate(named "missing")
  frames(2)
end
expect(times 'ERROR! File "maps/castle/no such sound.ogg" not found for ent_activator in position: x 60, y 20' == 1, "a missing sound is told of once")

go "rm_menu_main"
frames(2)
expect(times "Deleting all stored sounds %(1%)" == 1, "the level's end frees the files")
