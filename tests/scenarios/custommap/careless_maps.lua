-- Mistakes of a map's maker are told and harm nobody, and what a map moves, hides or sets stays in order.
local tiled = require "tiled"
local hall = require "hall"

local function e(kind, x, y, properties) return {kind, x, y, point = true, properties = properties} end
local function area(kind, x, y, width, height, properties)
  return {kind, x, y, width = width, height = height, properties = properties}
end
local function open(things, more)
  local files = {["maps/careless.tmj"] = tiled.map{width = 60, height = 40, layers = {tiled.things(things)},
    properties = more and more.properties}, ["maps/careless/torn.png"] = "RIFF"}
  start{args = {"-nologo", "-map", "careless.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = files}
  wait_until(function() return room() == "rm_custommap" end, 900)
  frames(5)
end
local function told(text) return log():find(text, 1, true) end

open{
  e("obj_Player", 400, 300),
  -- Texts in place of numbers and colours, and files that aren't there.
  e("ent_calculator", 20, 20, {e_name = "score", e_input_a = "Score: ", e_input_b = 5, e_activated = true,
    e_disable = false, e_output_target = "score", e_output_parm = "e_tag"}),
  e("ent_calculator", 40, 20, {e_input_a = "Score: ", e_calc_type = 29, e_activated = true}),
  e("ent_display", 300, 200, {e_activated = true, e_depth = 77.0, e_text_file = "wrods", e_text_line = 0,
    e_text = "own", e_text_col = {type = "string", value = "#0000ff"}}),
  e("ent_decor", 400, 260, {e_activated = true, e_sprite = "torn", e_sprite_anim = "0,5"}),
  e("ent_console", 20, 40, {e_name = "script", e_command = "spwan ent_node", e_script = "nihgt"}),
  e("obj_character", 20, 60, {config_file = "maps/wolff.json"}),
  e("ent_fade", 40, 60, {e_target = "exit"}), e("ent_activator", 60, 60, {e_target = "exit"}),
  -- What only makers see.
  area("obj_material", 100, 100, 320, 320, {material_name = "stone"}), area("obj_wall", 500, 100, 32, 32),
  area("obj_wall_low", 550, 100, 32, 32), area("obj_trigger", 600, 100, 32, 32), e("obj_landmark", 650, 100),
  e("obj_point_light", 300, 100), e("obj_spot_light", 320, 100), e("obj_lens_flare", 340, 100),
  -- What is taken away or moved.
  e("ent_sequencer", 20, 80, {e_name = "scene", e_sequence = true, e_move_player = "far"}),
  e("ent_waypoint", 800, 300, {e_name = "far"}),
  e("obj_illusionary_torchBigF", 380, 200), e("obj_interact_steamWall", 460, 380),
  e("ent_movement", 20, 100, {e_name = "carry", e_slave = "", e_sort_type = "obj_illusionary_torchBigF",
    e_jump_target = "there"}),
  -- Values that no map should write.
  e("obj_monster_lost", 700, 500, {index = 4294967296}),
  e("ent_programmer", 20, 120, {e_name = "write", e_prog_target = "!Global", e_prog_parm = "call_in_frame_depth",
    e_prog_value = 0}),
  e("ent_programmer", 20, 140, {e_activated = true, e_prog_target = "!Any", e_sort_type = "instance",
    e_prog_parm = "persistent", e_prog_value = 0}),
  e("ent_tick", 20, 140, {e_activated = true, e_term_next_activation_time = 1, e_term_call_in_frame = 2147483647}),
  area("ent_secret", 800, 500, 32, 32), e("obj_changelevel", 430, 450),
}
frames(30)
expect(running() and #boxes() == 0, "a text where a number belongs ends no game")
for _, text in ipairs{'can\'t count with the text "Score: "', "No picture can be read", 'is no number: "0,5"',
  "maps/careless/wrods.txt", "maps/wolff.json", 'ent_fade on position X: 40, Y: 60 sets nothing off'} do
  expect(told(text), "told: " .. text)
end
expect(not told "ent_activator on position", "and nobody else")
activate(named "script")
expect(told "maps/careless/nihgt.nscript" and told 'no console command "spwan ent_node"', "a script, too")
local panel = first "ent_display"
expect(panel.depth == 77 and panel.e_temp_text == "own", "a panel lies where its map wants it")
expect(panel.e_text_col == 0xff0000, "a colour that is a text is one")
for _, marker in ipairs{"obj_material", "obj_wall", "obj_wall_low", "obj_trigger", "obj_landmark", "obj_point_light",
  "obj_spot_light", "obj_lens_flare"} do
  for _, thing in ipairs(all(marker)) do expect(not thing.visible, marker .. " is for makers only") end
end

activate(named "scene")
frames(2)
expect(global.sequence_enabled, "a scene holds the player")
destroy(named "scene")
frames(2)
expect(not global.sequence_enabled, "and lets them go if it is taken away")

local wall = first "obj_interact_steamWall"
local own
for _, other in ipairs(all "obj_cyclerwall_solid") do own = own or other end
wall.x = wall.x - 50
frames(2)
expect(own.x == wall.x - 40, "a steam wall takes its wall along")

-- The next game knows nothing of it.
activate(named "write")
expect(global.call_in_frame_depth == 0, "written")
local exit = first "obj_arcadeVoid"
hall.stand_at(exit.x, exit.y)
wait_until(function() return room() == "rm_menu_totalstats" end, 400)
expect(global.stats_secrets_total_goal == 1 and global.stats_kills_total_goal == 1, "a secret that nobody found counts")
console "custommap"
frames(10)
expect(global.call_in_frame_depth == 100, "what a map wrote is taken back")
answer_questions(true)
console "level save"
frames(60)
expect(exists "saved_levels/saved_custommap_careless.tmj", "and all this can be written as a map again")

-- Older maps of levels say that they are none of the arcade. They have their way out, too.
open({e("obj_monster_spawn_claudia", 200, 500), e("obj_Player", 400, 300), e("obj_changelevel", 500, 300),
   e("obj_steammachinetrigger", 500, 400), e("obj_abel", 200, 300, {persistent = true}),
   e("obj_helpmenu", 0, 0, {help_current = 1000000, help_selected = true})},
  {properties = {gamemode_arcade = false, storage09 = "AbelConsoles"}})
expect(#boxes() == 0 and global.storage09 == "AbelConsoles", "a cell of the story holds any text")
expect(not told "WARNING! Can't", "and a map without zones is playable everywhere")
key.press "escape"
frames(2)
key.press "escape"
frames(5)
expect(#all "obj_arcadeVoid" == 2, "both kinds of exits lead out")
exit = first "obj_arcadeVoid"
hall.stand_at(exit.x, exit.y)
wait_until(function() return room() == "rm_menu_totalstats" end, 400)
expect(count "obj_abel" == 0, "nobody follows the player out of a map")

-- Scenes that set off each other and themselves are told of, and no number keeps the game from going on.
open({
  e("obj_Player", 400, 300), e("ent_hurt", 20, 40, {e_name = "ring", e_dmg = 0}),
  e("ent_sequencer", 20, 20, {e_name = "ring", e_target = "ring"}),
  e("ent_sequencer", 40, 20, {e_name = "ring", e_target = "ring"}),
  e("ent_fog", 60, 20, {e_activated = true, e_fog_type = 0, e_timer_fog = -1e300}),
  e("ent_counter", 80, 20, {e_name = "count", e_term_counter = 2147483647}),
  e("ent_interact", 100, 20, {e_activated = true, e_interact_type = 13, e_target = "count",
    e_term_activations_count = 2147483647}),
  e("ent_dialogue", 120, 20, {e_name = "talk", e_activated = true, e_text_page0 = "Hello!"}),
  e("ent_programmer", 140, 20, {e_name = "write", e_prog_target = "talk", e_prog_parm = "draw_char",
    e_prog_value = -1e300}),
  {"obj_abel", 200, 300, rotation = 30, properties = {image_xscale = 1e9}}, e("obj_thunder", 300, 1e9),
  {"obj_abel", 200, 300, rotation = 30, properties = {image_yscale = 1e9}},
}, {properties = {camera_w = 1e9, camera_h = 1e9}})
activate(named "write")
frames(5)
activate(named "ring")
local prefab = tiled.map{layers = {tiled.things{e("ent_node", 0, 0, {e_name = "one more"})}}}
activate(create("ent_prefaber", 0, 0, {e_pref_mode = 2, e_pref_internal_storage = prefab}))
activate(create("ent_spawner", 0, 0, {e_spawn = "ent_node", e_set_name = "one more"}))
expect(not named "one more" and told "ERROR! The room is full", "a room takes no more than it can bear")
frames(5)
expect(boxes()[#boxes()]:find "overflow.*ent_", "a ring of scenes is told of")

-- A trigger that sets off the same in each frame holds nobody: they walk out of it, or pause and leave.
open{e("obj_Player", 400, 300), area("ent_trigger", 300, 200, 200, 200, {e_target = "out", e_refresh = 0}),
  e("ent_changelevel", 20, 20, {e_name = "out", e_level_next = "celar"}),
  e("ent_save", 40, 20, {e_name = "out", e_autosave = false})}
frames(60)
expect(#boxes() > 1 and #boxes() < 13, "a mistake that is told again and again leaves time to play")
expect(global.gui_save, "a map lets its player save")
key.press "escape"
frames(5)
expect(not global.gui_save, "and doesn't ask again as they go on")
key.hold "d"
frames(90)
key.release "d"
expect(first "obj_Player".x > 470, "they walk on")

start{args = {"-nologo", "-map", "wide.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
  files = {["maps/wide.tmj"] = tiled.map{width = 1e300, layers = {tiled.things{e("obj_Player", 100, 100)}}}}}
frames(300)
expect(running(), "a map without end ends no game")
