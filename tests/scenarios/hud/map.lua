-- The paper map of a level, and the blood that it asks for.
require("main_menu").open{display = {640, 480}}
go("rm_level_mansion")
for _, kind in ipairs{"obj_Player", "obj_controller"} do
  if not first(kind) then create(kind, 160, 120, {depth = -15860}) end
end
frames(60)
local level, player = first("obj_controller"), first("obj_Player")
for _, talk in ipairs(all "ent_dialogue") do destroy(talk) end  -- what she thinks of the mansion has its own scene

key.press("tab")
frames(2)
expect(playing("snd_item_map_error"), "without the map nothing opens")
global.inventory_map, global.player_health = true, 60
create("obj_map_pointer_zone", player.x - 50, player.y - 50, {image_xscale = 100, image_yscale = 100})
key.press("tab")
frames(2)
expect(playing("snd_item_map_open"), "the map opens")
expect(level.hint_current == 18, "and tells its price")
screenshot("page.png")

-- Nothing is written over the paper.
local function written()
  local colors = {}
  for x = 60, 300, 6 do
    for _, y in ipairs{18, 20, 22, 186, 190, 194} do colors[#colors + 1] = table.concat({pixel(x, y)}, " ") end
  end
  return table.concat(colors, " ")
end
global.config_noise, level.timer_game_saved = 0, 0
frames(2)
local paper = written()
level.timer_game_saved = 100
frames(3)
expect(level.term_game_saved and written() == paper, "no notice of a save")
activate(create("ent_door", player.x + 60, player.y, {e_door_key = 1}))
frames(2)
expect(global.player_dialogue_enabled and written() == paper, "nothing of what she says")
local thought = create("ent_dialogue", 0, 0, {e_text_page0 = "Where am I?", e_diag_skip = false, e_diag_Y = 178, e_background = ""})
activate(thought)
frames(30)
expect(written() == paper and thought.draw_char == 0, "her thoughts wait")

key.press("x")
frames(2)
expect(global.player_health == 47 and global.inventory_map_score == 1, "a sacrifice costs 13 health")
for _ = 1, 4 do
  global.player_health = 60
  key.press("x")
  frames(2)
end
expect(global.inventory_map_score == 4, "the level takes four")
frames(60)
screenshot("all.png")
key.press("escape")
frames(2)
expect(playing("snd_item_map_close") and not global.game_freeze, "Escape closes the map and doesn't pause")
global.inventory_map_score = 0
global.player_health = 13
key.press("tab")
key.press("x")
frames(2)
key.press("x")
frames(1)
expect(global.player_health == 13, "nobody bleeds to death over it")

-- A custom map brings pages of its own, and each sacrifice turns to the next.
local function page(colour)
  local hex = "89504e470d0a1a0a0000000d4948445200000001000000010802000000907753de0000000c4944415408d763" .. colour ..
              "0000000049454e44ae426082"
  return (hex:gsub("..", function(byte) return string.char(tonumber(byte, 16)) end))
end
write("maps/paper/map/1.png", page("f8cfc000000301010018dd8db0"))
write("maps/paper/map/2.png", page("60f8cf000002020100aa2a9e27"))
write("maps/paper/map/3.png", "no picture")
write("maps/paper.tmj", "{}")
global.gamemode_arcade, global.gamemode_custommap = true, true
global.custommap_folder, global.custommap_name = "maps/", "maps/paper.tmj"
destroy(level)
frames(1)
create("obj_controller", 160, 120, {depth = -15860})
frames(5)
global.inventory_map, global.player_health = true, 100
key.press("tab")
frames(2)
local red, green = pixel(300, 200)
expect(red > green, "the first page is red")
key.press("x")
frames(30)
red, green = pixel(300, 200)
expect(global.inventory_map_score == 1 and green > red, "the second is green")
key.press("x")
frames(30)
screenshot("broken.png")
local blue
red, green, blue = pixel(300, 200)
expect(global.inventory_map_score == 2 and red > 100 and red > green and green > blue, "the third can't be read: empty paper")
key.press("x")
frames(2)
expect(global.inventory_map_score == 2, "there is no fourth")
