-- Maps dress the player: an exported one like whoever exported it, and one with a sheet like its picture.
local tiled = require "tiled"
local own = "config/nocthera_character.nchar"
local function character(name, mane, color)
  return ('[Custom Character]\nName="%s"\nGender=1\nMane=%d\nWings=2\nBody Color=%d\n'):format(name, mane, color)
end
local function play(map, files)
  files["maps/dress.tmj"] = map
  start{args = {"-map", "maps/dress.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = files, display = {320, 240}}
  wait_until(function() return room() == "rm_custommap" end, 600)
  frames(30)
end

-- What Eve exports others play as Eve, but only there.
require("main_menu").open{files = {[own] = character("Eve", 6, 0x4060ff)}}
go "rm_hall"
frames(20)
console "level dump"
frames(2)
local exported, adam = read "dumped_levels/level_dump.tmj", character("Adam", 3, 0x60ff40)
play(exported, {[own] = adam})
expect(global.customplayer_name == "Eve" and global.customplayer_body_color == 0x4060ff, "inside like her")
go "rm_menu_main"
frames(5)
expect(global.customplayer_name == "Adam" and global.customplayer_mane == 3 and read(own) == adam, "afterwards like himself")

-- The console's picture of a character, as a map's sheet, shows the same figure.
local function map(e_sprite)
  return tiled.map{width = 60, height = 40, properties = {level_lightmap = "#ffffffff"},
    layers = {tiled.things{{"obj_Player", 200, 200, properties = {e_sprite = e_sprite}}}}}
end
local function figures()
  global.gui_hud, global.gui_cursor, global.flashlight, global.level_fade_alpha = false, false, false, 0
  global.config_noise, global.config_bloom, global.config_shadows = 0, 0, 3
  local player, seen = first "obj_Player", {}
  local function look(name)
    local colors = {}
    for x = -16, 15 do
      for y = -16, 15 do colors[#colors + 1] = table.concat({pixel(player.x - global.camera_x + x, player.y - global.camera_y + y)}, " ") end
    end
    seen[name] = table.concat(colors, ",")
  end
  for name, direction in pairs{right = 0, up = 90, left = 180, down = 270} do
    player.direction = direction
    frames(3)
    look(name)
  end
  key.hold "d"
  frames(8)
  look "walking"
  key.release "d"
  return seen
end
play(map "", {[own] = character("Eve", 6, 0x4060ff)})
local eve = figures()
console "character save"
frames(2)
play(map "sheet", {[own] = adam, ["maps/dress/sheet.png"] = read "saved_character.png"})
for name, picture in pairs(figures()) do expect(picture == eve[name], "Eve, " .. name) end
expect(eve.left ~= eve.right, "seen from several sides")
