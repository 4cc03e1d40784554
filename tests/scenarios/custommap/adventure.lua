-- An adventure in three maps, wired as the map makers' page says, from its title to one of its two ends.
local tiled = require "tiled"
local hall = require "hall"
local saved_games = require "saved_games"

local function map(things)
  return tiled.map{width = 60, height = 40, properties = {level_lantern_allowed = false}, layers = {tiled.things(things)}}
end
local function wire(class, properties) return {class, 20, 20, properties = properties} end

local meeting = map{
  {"obj_Player", 200, 300}, {"obj_gamelogo", 20, 20},
  wire("ent_activator", {e_activated = true, e_delay = 150, e_target = "opening"}),
  {"obj_abel", 300, 340, properties = {e_name = "friend", monster_hp = 400}},
  {"ent_waypoint", 260, 300, properties = {e_name = "meet"}}, {"ent_waypoint", 284, 300, properties = {e_name = "meet her"}},
  wire("ent_sequencer", {e_name = "opening", e_sequence = true, e_sequence_off = false, e_move_player = "meet",
    e_slave_npc = "friend", e_move_npc = "meet her", e_target = "talk"}),
  wire("ent_dialogue", {e_name = "talk", e_text_page0 = "Here you are.\nLead on.", e_text_page1 = "I'll follow.", e_target = "free"}),
  wire("ent_sequencer", {e_name = "free", e_sequence = true, e_sequence_on = false, e_target = "follow"}),
  wire("ent_programmer", {e_name = "follow", e_prog_target = "friend", e_prog_parm = "current_state", e_prog_value = 5, e_sort_type = "obj_NPC"}),
  {"obj_monster_wandering", 480, 260, width = 64, height = 64, properties = {e_name = "boss", monster_hp = 1, drop = "obj_key_steel", direction = 0}},
  {"obj_legacy_wall", 640, 0, width = 32, height = 280}, {"obj_legacy_wall", 640, 320, width = 32, height = 320},
  {"ent_door", 656, 300, properties = {e_name = "gate", e_door_key = 1, e_mask = ":32:40:", e_sprite = ":32:40:"}},
  {"ent_interact", 760, 260, properties = {e_name = "lever", e_sprite = "spr_ent_switch", e_sprite_frames = 2, e_interact_type = 14, e_target = "open"}},
  {"ent_decor", 800, 300, properties = {e_name = "bars", e_activated = true, e_sprite = ":32:64:", e_mask = ":32:64:", e_solid_type = 1}},
  wire("ent_destroyer", {e_name = "open", e_destroy_target = "bars"}),
  {"ent_trigger", 860, 200, width = 60, height = 200, properties = {e_target = "on"}},
  wire("ent_changelevel", {e_name = "on", e_level_next = "cellar"}),
}

local function light(name, allowed)
  return wire("ent_multiprogrammer", {e_name = name, e_prog_target = "!Global", e_prog_parm = "player_allowflashlight",
    e_prog_value = allowed, e_prog_target0 = "!Global", e_prog_parm0 = "flashlight", e_prog_value0 = allowed})
end
local function sets(name, button, target)
  return wire("ent_programmer", {e_name = name, e_prog_target = button, e_prog_parm = "e_target", e_prog_string = target})
end
local cellar = map{
  {"obj_Player", 100, 300}, {"obj_item_map", 140, 300, properties = {e_auto_pickup = true}},
  {"obj_map_pointer_zone", 0, 0, width = 960, height = 640},
  {"ent_trigger", 300, 100, width = 200, height = 400, properties = {e_trigger_mode = 2, e_refresh = 0, e_target = "dark"}},
  {"ent_trigger", 300, 100, width = 200, height = 400, properties = {e_trigger_mode = 3, e_refresh = 0, e_target = "light"}},
  light("dark", 0), light("light", 1),
  {"ent_button", 560, 200, properties = {e_name = "one", e_target = "first"}},
  {"ent_button", 640, 200, properties = {e_name = "two", e_target = "again"}},
  {"ent_button", 720, 200, properties = {e_name = "three", e_target = "again"}},
  sets("first", "two", "second"), sets("second", "three", "up"), sets("again", "two", "again"), sets("again", "three", "again"),
  wire("ent_changelevel", {e_name = "up", e_level_next = "tower"}),
}

local function ending(name, text)
  return wire("ent_sequencer", {e_name = name, e_sequence = true}),
    wire("ent_fade", {e_name = name, e_fade_type = 3}),
    wire("ent_display", {e_name = name, e_text = text, e_display_gui = true, e_display_x = 160, e_display_y = 120,
      e_display_outline = false, e_display_alpha = 0.0, e_draw_priority = 1}),
    wire("ent_activator", {e_name = name, e_delay = 90, e_target = "end"})
end
local things = {
  {"obj_Player", 180, 310},
  {"ent_interact", 200, 300, properties = {e_sprite = "spr_ent_switch", e_sprite_frames = 2, e_usetype = 1, e_interact_type = 1, e_target = "ask"}},
  wire("ent_dialogue", {e_name = "ask", e_text_page0 = "Stay or go?", e_option_0 = "Stay", e_option_0_target = "stay",
    e_option_1 = "Go", e_option_1_target = "go"}),
  wire("ent_changelevel", {e_name = "end", e_level_next = "rm_menu_main"}),
}
for name, text in pairs{stay = "She stayed.", go = "She went."} do
  for _, thing in ipairs{ending(name, text)} do things[#things + 1] = thing end
end

start{args = {"-nologo", "-map", "tale.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {
  ["maps/tale.tmj"] = meeting, ["maps/tale/cellar.tmj"] = cellar, ["maps/tale/tower.tmj"] = map(things),
  ["maps/tale/cellar/map/1.png"] = tiled.png(320, 240, function() return 200, 180, 120 end)}}

local function use(x, y)
  hall.stand_at(x, y)
  frames(10)
  key.press "enter"
  frames(60)
end
local function walk_right(n)
  key.hold "d"
  frames(n)
  key.release "d"
end
local function in_map(name)
  wait_until(function() return room() == "rm_custommap" and global.custommap_name:find(name .. ".tmj", 1, true) end, 900)
  frames(30)
end

in_map "tale"
wait_until(function() return named("talk").e_progress end, 900)
local player, friend = first "obj_Player", first "obj_abel"
expect(player.x == 260 and friend.x == 284 and global.sequence_enabled, "behind the title they have met")
while named("talk").e_progress do
  key.press "enter"
  frames(6)
end
frames(10)
hall.stand_at(300, 420)
frames(200)
expect(not global.sequence_enabled and math.abs(friend.y - 420) < 60, "she leads, he follows")
create("ent_programmer", 0, 0, {e_name = "slay", e_prog_target = "boss", e_prog_parm = "monster_hp", e_prog_value = 0})
activate(named "slay")
frames(10)
local steel = first "obj_key_steel"
hall.stand_at(steel.x, steel.y)
key.hold "enter"
frames(60)
key.release "enter"
use(620, 300)
walk_right(120)
expect(player.x > 690, "the boss had the key of the gate")
hall.stand_at(760, 300)
walk_right(60)
expect(player.x < 800, "bars")
use(760, 284)
hall.stand_at(770, 310)
walk_right(120)

in_map "cellar"
walk_right(60)
key.press "tab"
frames(4)
expect(playing "snd_item_map_open", "the paper map opens")
key.press "tab"
for _, case in ipairs{{350, 0}, {520, 1}, {350, 0}} do
  hall.stand_at(case[1], 300)
  frames(10)
  expect(global.player_allowflashlight == case[2] and global.flashlight == case[2], "light at " .. case[1])
end
use(560, 216) use(640, 216)
saved_games.save(1)
saved_games.load(1)
use(720, 216)

in_map "tower"
expect(#boxes() == 0, table.concat(boxes(), "\n"))
use(200, 320)
key.press "down"
frames(2)
key.press "enter"
wait_until(function() return room() == "rm_menu_totalstats" end, 600)
near(global.arcade_score, 3000, 200, "three levels count")
