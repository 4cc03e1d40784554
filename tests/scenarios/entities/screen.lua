-- What a map lays over the screen: fades, fog, films and panels; and what it does to the view.
local player = require("hall").open{files = {["text/label_en.txt"] = "The old#well", ["text/label_ru.txt"] = "Старый#колодец", ["text/label_de.txt"] = "Alter#Brunnen"}}
local heard = create("ent_counter", 0, 0, {e_name = "heard", e_counter = 1000})

local function show(type, fields)
  local thing = create(type, player.x + 60, player.y, fields)
  activate(thing)
  return thing
end

-- A fade is black after 50 units.
local fade = show "ent_fade"
frames(98)
expect(fade.e_temp_alpha < 1, "not yet black")
frames(1)
expect(fade.e_temp_alpha == 1, "after fifty units")
activate(fade)
frames(50)
near(fade.e_temp_alpha, 0.5, 0.02, "it goes as slowly")
fade.e_depth = -99999
frames(1)
expect(fade.depth > first("obj_pause").depth, "whoever pauses sees the menu, however far in front a map lays it")
fade.e_fade_type = 0
frames(1)
expect(fade.depth == -99999, "one that lies in the room covers whatever its map wants")
destroy(fade)

fade = show("ent_fade", {e_fade_alpha = 0.5, e_refresh = 10})
wait_until(function() return not fade.e_activated end, 75)
fade.e_fade_alpha = 1.5
activate(fade)
frames(300)
expect(fade.e_activated, "one that wants more than black stays")
destroy(fade)

-- Fog drifts, also in a frozen game, and begins anew at its own end.
for direction, way in pairs{[0] = {319.75, 0}, [1] = {0.25, 240}, [2] = {0.25, 320}, [3] = {239.75, 0}} do
  local fog = show("ent_fog", {e_fog_dir = direction, e_timer_fog = way[1]})
  global.game_freeze = true
  frames(1)
  expect(fog.e_timer_fog == way[2], "fog that drifts the way " .. direction)
  global.game_freeze = false
  destroy(fog)
end

-- A film fires when it has run through. It isn't rewound.
local film = show("ent_cinematic", {e_sprite = "spr_portrait_Zoz", e_sprite_frames = 14, e_target = "heard", e_delay = 5})
frames(20)
expect(global.game_outside_frame, "it fills the margins")
wait_until(function() return not film.e_progress end, 60)
expect(not global.game_outside_frame and heard.e_term_counter == 0, "and gives the frame back")
frames(11)
expect(heard.e_term_counter == 1, "then it fires")
activate(film)
frames(13)
expect(heard.e_term_counter == 2, "a second showing is over at once")
film.e_sprite_image = 0
activate(film)
frames(5)
activate(film)
frames(60)
expect(heard.e_term_counter == 2 and not global.game_outside_frame, "one that is stopped fires nothing")
destroy(film)
local still = show("ent_cinematic", {e_sprite = "spr_fog"})
frames(100)
expect(still.e_progress, "a picture stays without a limit")
still.e_refresh = 30
frames(62)
expect(not still.e_progress, "and not beyond one")
destroy(still)

-- A panel in three languages.
local label = show("ent_display", {e_text_file = "label", e_text_line = 0, e_text = "nothing"})
for language, text in pairs{[0] = "The old#well", [1] = "Старый#колодец", [6] = "Alter#Brunnen"} do
  global.config_language = language
  frames(1)
  expect(label.e_temp_text == text, text)
end
label.e_text_line = 5
frames(1)
expect(label.e_temp_text == "nothing", "a line that isn't there")

-- The operator zooms, in steps, up to its limit.
local operator = show "ent_operator"
expect(global.camera_w == 384 and global.camera_h == 288, "384 by 288")
activate(operator)
expect(global.camera_w == 448 and global.camera_h == 336, "448 by 336")
activate(operator)
expect(global.camera_w == 448 and global.camera_h == 336, "and no further")

-- Smoothly: evenly, ever slower, in a given time. A height of 0 is no way to divide.
local function smoothly(fields)
  global.camera_w, global.camera_h = 320, 240
  fields.e_op_operation, fields.e_destroy_self = 4, true
  show("ent_operator", fields)
  return wait_until(function() return count "ent_operator" == 1 end, 1000)
end
near(smoothly{}, 768, 2, "384 units to the smallest view")
expect(global.camera_w == 64 and global.camera_h == 48, "64 by 48")
smoothly{e_op_lerp_implementation = 1}
expect(global.camera_w == 64 and global.camera_h == 48, "the same")
near(smoothly{e_op_lerp_implementation = 2, e_op_time = 60}, 121, 2, "in two seconds")
expect(global.camera_w == 64, "the same")
smoothly{e_op_input_width = 480, e_op_input_height = 360}
expect(global.camera_w == 448 and global.camera_h == 336, "one that wants more ends at its limit")
global.camera_w, global.camera_h = 320, 240
operator.e_op_operation, operator.e_op_input_height = 4, 0
activate(operator)
frames(10)
expect(global.camera_h == 237.5 and global.camera_w == 317.5, "no height to go by")
destroy(operator)

-- Angles and shakes.
global.camera_w, global.camera_h = 320, 240
operator = show("ent_operator", {e_op_operation = 7, e_op_input_angle = 5, e_op_limit_angle = 8})
activate(operator)
expect(global.camera_angle == 8, "turned as far as it may")
operator.e_op_operation, operator.e_op_input_angle = 9, 0
activate(operator)
operator.e_op_operation, operator.e_op_input_angle = 10, -6
activate(operator)
frames(3)
expect(global.camera_shake == -4.5, "a shake dies down")
frames(20)
expect(global.camera_shake == 0, "to nothing")
