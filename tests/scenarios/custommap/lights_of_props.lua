-- A map colours the flames and bulbs of props, in the editor or while it is played, and learns that one was shot.
local tiled = require "tiled"
local function at(x, y, kind, properties) return {kind, x, y, point = true, properties = properties} end

local cells = {}
for cell = 1, 60 * 40 do cells[cell] = 1 end

start{args = {"-nologo", "-map", "lit.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {
  ["maps/floor.png"] = tiled.png(16, 16, function() return 160, 160, 160 end), ["maps/lit.tmj"] = tiled.map{width = 60, height = 40,
  tilesets = {{firstgid = 1, image = "floor.png", imagewidth = 16, imageheight = 16, tilewidth = 16, tileheight = 16}},
  layers = {tiled.tiles(cells, {properties = {depth = 1000}}), tiled.things{
    at(400, 300, "obj_Player"),
    at(340, 260, "obj_interact_torchMetal", {e_name = "stand", ["torch.color_light"] = "#ff00ff00"}),
    at(400, 260, "obj_illusionary_torchBigF", {e_name = "wall"}),
    at(460, 260, "obj_illusionary_candle", {e_name = "candle", ["torch.is_destroyed"] = true}),
    at(400, 360, "obj_interact_graveyardLight", {e_name = "post"}),
    at(10, 10, "ent_programmer", {e_name = "paint", e_prog_target = "wall", e_prog_parm = "torch.color_light", e_prog_value = 255.0,
      e_sort_type = "obj_illusionary_torchBigF"}),
    at(10, 20, "ent_grabber", {e_name = "look", e_input_target = "post", e_input_parm = "lamp.is_destroyed", e_output_target = "!Global",
      e_output_parm = "storage00", e_sort_type = "!Entity", e_second_sort_type = "obj_interact_graveyardLight"})}}}}}
wait_until(function() return room() == "rm_custommap" end, 900)
frames(30)
expect(first "obj_interact_torchMetal"["torch.color_light"] == 0x00ff00, "a flame has the colour that the editor gave it")
local function floor_below(kind)
  local thing = first(kind)
  return pixel(thing.x - global.camera_x, thing.y + 24 - global.camera_y)
end
local red, green = floor_below "obj_interact_torchMetal"
expect(green > red + 20, "and lights the floor in it: " .. red .. " " .. green)
activate(named "paint")
activate(named "look")
expect(first "obj_illusionary_torchBigF"["torch.color_light"] == 255 and global.storage00 == false, "a programmer paints, a grabber looks")

local post = first "obj_interact_graveyardLight"
create("obj_fireball", post.x - 8, post.y - 27)
frames(10)
activate(named "look")
expect(global.storage00 == true, "the map learns that its lamp was shot")
expect(#boxes() == 0, table.concat(boxes(), "\n"))
