-- What a map's layers, things and properties turn into.
local tiled = require "tiled"

start{
  args = {"maps/things.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
  files = {
    ["config/nocthera_preferences.nconf"] = "[Special Settings]\nIgnore Errors=0\n[Audio Settings]\nSound Volume=0.75\n",
    ["maps/things.tmj"] = tiled.map{
      width = 125.5, height = 60, tilewidth = 8, tileheight = 8,
      properties = {
        level_lightmap = "#00404040", level_next = "rm_level_cave", config_sound = 0, config_language = 99, difficulty = "hard",
        my_counter = 0.5, unset = {type = "color", value = ""},
      },
      layers = {
        tiled.things({{"obj_key", 10, 10, properties = {visible = false, image_angle = 45}},
          {"ent_activator", 30.7, 10, width = 64, height = 8, rotation = 90,
          properties = {e_name = "wide", e_refresh = 2.5, my_own = true}}}, {offsetx = 16, offsety = 0.5}),
        tiled.things({{"ent_activator", 10, 40, properties = {e_name = "middle"}}}, {properties = {depth = "500"}}),
        tiled.things{{"obj_unheard_of", 10.9, 70, visible = false, properties = {e_name = "nobody"}}, {"obj_Player", 200, 200}},
        tiled.things({{"ent_activator", 50, 50, width = 64, point = true, properties = {e_name = "point"}}},
          {properties = {depth = 12000}}),
        tiled.picture "nowhere.png",
      },
    },
  },
}
wait_until(function() return room() == "rm_custommap" end, 600)

local key, middle, unknown, wide, point = first "obj_key", named "middle", first "obj_illusionary_error", named "wide", named "point"
expect(key.x == 26 and key.y == 10, "a layer moves its things")
expect(key.visible and key.image_angle == 0, "the editor's own fields count, not properties of their names")
expect(wide.x == 46 and wide.y == 10, "places are rounded down once all is added")
expect(wide.sprite_width == 64 and wide.image_angle == -90, "a rectangle gives its size and turn")
expect(wide.e_refresh == 2.5 and wide.my_own == true, "properties are variables")
expect(point.image_xscale == 1 and point.depth == 12000, "a point keeps its scale; a layer may name its depth")
expect(unknown.original_name == "obj_unheard_of" and unknown.x == 10 and not named "nobody", "a stand-in for the unknown")
expect(not unknown.visible, "hidden like what it stands for")
expect(wide.depth == 0 and middle.depth == -1, "the last layer is the nearest, and a text no depth")
expect(first("obj_Player").x == 200 and #all "obj_Player" == 1, "the map's own player")
expect(first("obj_checkbox").image_xscale * 32 == 1004, "half a tile counts")

expect(global.level_lightmap == 4210752 and global.level_next == "rm_level_cave", "settings of the level")
expect(global.my_counter == 0.5 and global.difficulty ~= "hard", "new settings are made, others keep their kind")
for _, text in ipairs{
  "ERROR! Can't write 'difficulty' parameter into variable!", "WARNING! 'unset' parameter has undefined value!",
  'WARNING! No picture can be read from "maps/nowhere.png" for an image layer.',
  "ERROR! Can't create object 'obj_unheard_of' on position X: 10.90, Y: 70\nIt does not exist in the game !",
} do
  expect(log():find(text, 1, true), "told: " .. text)
end
expect(global.config_sound == 0, "a map may silence the game")
expect(global.config_language == 0, "but not make it speak a language that nobody knows")
local preferences = read "config/nocthera_preferences.nconf"
expect(preferences:find("Sound Volume=0.75", 1, true) and preferences:find("maps/things.tmj", 1, true),
  "but not for good: " .. preferences)
