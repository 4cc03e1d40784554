-- What the player looks like: six characters from four sides, and whatever befalls them. The pictures are for the eye;
-- the checks tell that there is somebody to be seen.
require("main_menu").open{window = {640, 480}}
local player
local function enter()
  global.player_health, global.player_toxins, global.player_sanity = 100, 100, 100
  go("rm_hall")
  frames(30)
  player = first("obj_Player")
  global.level_lightmap, global.gui_hud, global.gui_cursor, global.config_noise = 0xffffff, false, false, 0
  frames(2)
end
enter()

-- The colours where the player stands.
local function around()
  local colors, left, top = {}, player.x - global.camera_x, player.y - global.camera_y
  for x = -8, 8, 4 do
    for y = -12, 12, 4 do colors[#colors + 1] = table.concat({pixel(left + x, top + y)}, " ") end
  end
  return colors
end
player.e_sprite = "!Invisible"
frames(3)
local floor = around()

local function show(name)
  screenshot(name .. ".png")
  local different = 0
  for i, color in ipairs(around()) do if color ~= floor[i] then different = different + 1 end end
  expect(different > 8, name .. " is to be seen: " .. different)
end

local facings = {right = 0, up = 90, left = 180, down = 270}
for _, who in ipairs{"Zoz", "Abel", "Claudia", "Dismas", "Gestas", "Cain"} do
  player.e_sprite = "!" .. who
  for facing, direction in pairs(facings) do
    player.direction = direction
    frames(3)
    show(who .. "_" .. facing)
  end
end

player.e_sprite = "!Zoz"
player.direction = 0
key.hold("d"); frames(4); show("walk_1"); frames(12); show("walk_2"); key.release("d"); frames(30)
global.inventory_fireball, global.current_spell, global.config_controls = true, 1, 0
key.hold("e"); frames(40); show("charging"); key.release("e"); frames(30)
player.seat = true; frames(2); show("seated"); player.seat = false
player.dance = true; frames(10); show("dancing"); frames(40); show("dancing_back"); player.dance = false
global.flashlight = true; frames(2); show("flashlight"); global.flashlight = false
player.scarf_enabled = true; frames(2); show("scarf"); player.scarf_enabled = false
player.player_sigil_buff = 2; frames(10); show("sigil"); player.player_sigil_buff = 0
global.player_infected = true; frames(10); show("panicking"); global.player_infected = false

for _, meter in ipairs{"player_health", "player_toxins", "player_sanity"} do
  enter()
  global[meter] = 0
  frames(80)
  screenshot("death_by_" .. meter .. ".png")
end

-- Everything that can be picked up, flat and as turning models.
enter()
local kinds = {"bandage", "bandage_blue", "bandage_black", "medkit", "medkit_blue", "medkit_black", "megahealth", "plant",
               "personal", "mass", "nuke", "protection", "quad", "vision", "fireball", "plasma", "shaft", "sorcery",
               "teleport", "knife", "needles", "wrench", "map"}
for i, kind in ipairs(kinds) do kinds[i] = "obj_item_" .. kind end
for _, key in ipairs{"obj_key", "obj_key_steel", "obj_key_brass", "obj_key_copper"} do kinds[#kinds + 1] = key end
for i, kind in ipairs(kinds) do
  create(kind, player.x - 130 + 28 * ((i - 1) % 10), player.y - 80 + 40 * math.floor((i - 1) / 10))
end
frames(40)
screenshot("pickups_flat.png")
global.config_voxel = true
frames(10)
screenshot("pickups_as_models.png")
expect(#kinds == 27, "all kinds")
