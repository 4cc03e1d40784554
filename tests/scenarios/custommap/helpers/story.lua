-- A map's short story: the player walks up to Abel, they talk, the answer opens a door and sends him out of the way, and
-- the next map begins.
local tiled = require "tiled"

local floor = {}
for cell = 1, 40 * 30 do floor[cell] = 1 end
local story = tiled.map{width = 40, height = 30, properties = {level_lightmap = "#ffa0a0a0"},
  tilesets = {{firstgid = 1, image = "floor.png", imagewidth = 16, imageheight = 16, tilewidth = 16, tileheight = 16}},
  layers = {tiled.tiles(floor, {properties = {depth = 1000}}), tiled.things{
  {"obj_Player", 140, 240, properties = {e_sprite = "!Zoz"}},
  {"obj_abel", 340, 240, properties = {e_name = "Abel", direction = 180}},
  {"ent_waypoint", 300, 240, properties = {e_name = "beside him"}},
  {"ent_waypoint", 340, 180, properties = {e_name = "out of the way"}},
  {"ent_waypoint", 420, 240, properties = {e_name = "at the door", e_next = "behind the door"}},
  {"ent_waypoint", 520, 240, properties = {e_name = "behind the door"}},
  {"ent_door", 460, 240, properties = {e_name = "door", e_toggle = true}},
  {"ent_sequencer", 20, 20, properties = {e_activated = true, e_sequence = true, e_sequence_off = false,
    e_move_player = "beside him", e_follow_cam = "!Player", e_target = "talk"}},
  {"ent_dialogue", 20, 40, properties = {e_name = "talk", e_portrait = "spr_portrait_Zoz", e_portrait_border_T = -160,
    e_portrait_anim = 0, e_portrait_border_L = 220, e_text_page0 = "There you are. I have waited for so long that I forgot what for.",
    e_text_page1 = "Shall I open the door for you?", e_option_0 = "No, I'll stay", e_option_1 = "Yes, please",
    e_option_2 = "Who are you?", e_option_1_target = "yes", e_text_width = 220}},
  {"ent_multimanager", 20, 60, properties = {e_name = "yes", e_targ0 = "door", e_targ1 = "leave", e_targ2 = "night"}},
  {"ent_sequencer", 20, 80, properties = {e_name = "leave", e_sequence = true, e_move_player = "at the door", e_follow_cam = "!Player",
    e_slave_npc = "Abel", e_move_npc = "out of the way", e_target = "exit"}},
  {"ent_fade", 20, 100, properties = {e_name = "night", e_fadein_spd = 0.01}},
  {"ent_changelevel", 20, 120, properties = {e_name = "exit", e_level_next = "next"}},
}}}
local next_map = tiled.map{layers = {tiled.things{{"obj_Player", 100, 100}, {"ent_node", 50, 50, properties = {e_name = "the end"}}}}}

local devices = {
  keys = {turn = function() key.press "enter" end, down = function() key.press "down" end},
  pad = {turn = function() pad.press(0, "face1") end, down = function() pad.press(0, "down") end},
}

-- Plays it with "keys" or "pad", and tells `picture` of each moment.
return function(device, picture)
  start{args = {"-map", "maps/story.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
    files = {["maps/story.tmj"] = story, ["maps/story/floor.png"] = tiled.png(16, 16, function(x, y)
      local shade = (x == 0 or y == 0) and 60 or 80 + x * y % 7
      return shade, shade, shade + 12
    end), ["maps/story/next.tmj"] = next_map}}
  wait_until(function() return room() == "rm_custommap" end, 600)
  if device == "pad" then pad.connect(0, "Pad") end
  frames(50)
  local player, talk = first "obj_Player", named "talk"
  local function turn_page()
    devices[device].turn()
    frames(4)
  end
  key.hold "a"
  picture "1 on the way"
  wait_until(function() return talk.e_progress end, 200)
  key.release "a"
  expect(player.x == 300 and player.y == 240, "they stand together, and the keys rested")
  frames(60)
  picture "2 he speaks"
  turn_page() turn_page()
  expect(talk.page == 1, "the second page")
  turn_page()
  devices[device].down()
  frames(2)
  expect(talk.option_pos == 1, "the second answer")
  picture "3 three answers"
  turn_page()
  expect(not talk.e_progress, "answered")
  wait_until(function() return named("door").e_door_open end, 120)
  expect(named("Abel").y < 230, "he steps aside")
  picture "4 the door opens"
  wait_until(function() return player.x > 460 end, 400)
  wait_until(function() return named "the end" end, 400)
  expect(not global.sequence_enabled, "the next map begins, and the keys are back")
  picture "5 the next map"
end
