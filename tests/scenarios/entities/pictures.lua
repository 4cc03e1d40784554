-- What maps show, in pictures.
start{args = {"-nologo"}, display = {960, 720}, files = {["text/label_en.txt"] = "The old#well", ["text/label_ru.txt"] = "Старый#колодец",
  ["text/label_de.txt"] = "Alter#Brunnen"}}
wait_until(function() return room() == "rm_menu_main" end, 600)
go "rm_hall"
frames(3)
first("obj_controller").level_fade_alpha = 0
frames(1)
local player = first "obj_Player"
local x, y = player.x, player.y

local function show(type, fields, name)
  local thing = create(type, x + 60, y, fields)
  activate(thing)
  frames(3)
  if name then screenshot(name .. ".png") end
  return thing
end
local function brightness(px, py)
  local red, green, blue = pixel(px - global.camera_x, py - global.camera_y)
  return red + green + blue
end

-- A dark hall. Where the lantern is about, only a light that may shines.
global.level_lightmap, global.flashlight, global.config_noise = 0, false, 0
local torch = show("ent_light", {e_follow = "!Player", e_light_color = 0x60a0ff, e_glare = true}, "dark hall")
local lit = brightness(x - 30, y + 10)
expect(lit > 20 and brightness(x - 150, y) == 0, "there is light round the player")
global.level_lantern = true
frames(2)
expect(brightness(x - 30, y + 10) == 0, "the lantern is about")
torch.e_light_lant = true
frames(2)
expect(brightness(x - 30, y + 10) == lit, "this one may shine")
global.level_lantern = false
destroy(torch)

-- Pictures beside a light throw shadows, of their own shape or from their feet.
global.config_shadows = 1
local lamp = show("ent_light", {e_light_sizeX = 2, e_light_sizeY = 2})
for i, from_feet in ipairs{false, true} do
  create("ent_decor", x + 20 + 60 * i, y + 30, {e_sprite = "spr_AbelFStay", e_shadow = true, e_shadow_bot = from_feet, e_activated = true})
end
create("ent_rotating", x + 100, y - 40, {e_sprite = "spr_gear", e_shadow = true, e_rot_speed = 10, e_activated = true})
frames(5)
screenshot "shadows.png"
for _, type in ipairs{"ent_decor", "ent_rotating"} do for _, thing in ipairs(all(type)) do destroy(thing) end end

-- What the lantern puts out throws none either.
global.level_lightmap = 0xffffff
local friend = create("ent_decor", lamp.x + 30, lamp.y + 40, {e_sprite = "spr_AbelFStay", e_shadow = true, e_activated = true})
local function shadow()
  frames(2)
  local sum = 0
  for right = -20, 20, 4 do for down = -20, 20, 4 do sum = sum + brightness(friend.x + right, friend.y + down) end end
  return sum
end
local lamp_x, lamp_y = lamp.x, lamp.y
destroy(lamp)
for kind, fields in pairs{ent_light = {e_activated = true}, obj_light_big = {}} do
  lamp = create(kind, lamp_x, lamp_y, fields)
  local by_the_lamp = shadow()
  global.level_lantern = true
  local while_it_is_out = shadow()
  expect(while_it_is_out > by_the_lamp, kind .. ": no shadow without light")
  destroy(lamp)
  expect(shadow() == while_it_is_out, kind .. ": none at all")
  global.level_lantern = false
end
destroy(friend)

-- A panel in three languages.
local label = create("ent_display", x + 60, y, {e_text_file = "label", e_text_line = 0, e_display_width = 96, e_display_height = 28, e_activated = true})
for name, language in pairs{english = 0, russian = 1, german = 6} do
  global.config_language = language
  frames(1)
  screenshot("panel " .. name .. ".png")
end
destroy(label)

-- Letters alone, over a black screen.
local night = create("ent_fade", x, y, {e_fade_type = 3, e_fadein_spd = 1, e_activated = true})
label = create("ent_display", x, y, {e_text = "THE END", e_display_gui = true, e_display_x = 160, e_display_y = 120, e_display_width = 200,
  e_display_outline = false, e_display_alpha = 0, e_draw_priority = 1, e_activated = true})
frames(5)
local brightest = 0
for column = 130, 190 do brightest = math.max(brightest, (pixel(column, 120))) end
expect(brightest > 200, "the end can be read: " .. brightest)
destroy(label)
destroy(night)

-- Somebody speaks. Long texts break between words; a word that is too long is split.
global.config_language = 1
local speech = show("ent_dialogue", {e_text_file = "[,]diag", e_text_line0 = 92, e_text_spd = 1000, e_option_0 = "Да", e_option_1 = "Нет"})
frames(3)
screenshot "answers.png"
destroy(speech)
destroy(show("ent_dialogue", {e_portrait = "spr_portrait_Zoz", e_portrait_border_T = -160, e_text_spd = 1000, e_text_wave = true, e_text_shake = true,
  e_text_page0 = "A line that is longer than the box is wide has to go on in the next, and so on until it is told " .. ("a"):rep(90)}, "long text"))

-- A line break of the maker's, and buttons for fingers that let the words through.
local function letters(top)
  local found = 0
  for px = 8, 300, 2 do
    for py = top, top + 9 do found = found + (select(2, pixel(px, py)) > 200 and 1 or 0) end
  end
  return found
end
touch.down(0, 100, 100)
frames(2)
touch.up(0)
local speech = show("ent_dialogue", {e_text_page0 = "one\n" .. ("nine "):rep(9), e_text_spd = 1000}, "two lines under fingers")
expect(letters(168) > 10 and letters(168) * 3 < letters(180), "the second line is the longer one")
local red, green = pixel(256, 230)
expect(red < 60 and green < 60, "the attack button doesn't cover them")
destroy(speech)
mouse.move(100, 100)
frames(2)

-- The HUD lies over a fade, and under one of type 3.
local function hud() return brightness(global.camera_x + 20, global.camera_y + 3) end
destroy(show("ent_fade", {e_fadein_spd = 1}, "fade under the HUD"))
expect(hud() > 0, "it can be read")
destroy(show("ent_fade", {e_fadein_spd = 1, e_fade_type = 3}, "fade over the HUD"))
frames(1)
expect(hud() > 0, "and is back")

-- Fog leaves no hole, whichever way it goes.
for direction = 0, 3 do
  destroy(show("ent_fog", {e_fog_dir = direction, e_fog_alpha = 1, e_fadein_spd = 1, e_timer_fog = 150, e_blending = 0}, "fog " .. direction))
end
destroy(show("ent_cinematic", {e_sprite = "spr_portrait_Zoz"}, "film"))
destroy(show("ent_operator", {e_op_input_width = 128, e_op_input_height = 96}, "from afar"))
