-- A game that is saved and loaded goes on from the same moment, with everything where it was.
local games = require "saved_games"
require("main_menu").open()
global.cheat_notarget = true
go "rm_hall"
frames(10)
local player = first "obj_Player"

local function size(members)
  local count = 0
  for _ in pairs(members) do count = count + 1 end
  return count
end

-- Everything that a save knows, and a few things that it must leave out.
local x, y = player.x, player.y
create("obj_sigil", x - 200, y, {e_name = "sigil"})
create("obj_event_gift", x - 200, y + 64, {gift_open = true, gift_count = 3}).gift_timer = {12, 7.25}
create("obj_trigger_push", x - 300, y, {image_xscale = 2, push_direction = 3, push_speed = 0.5, e_allowplayer = false})
create("obj_trigger_secret", x - 300, y + 64, {e_allowplayer = false})
create("obj_key_brass", x - 100, y, {e_target = "counter"})
create("obj_key", x - 100, y + 32, {key_color = 255})
create("obj_item", x - 100, y + 64, {e_inspector = "a find"})
create("obj_soul", x + 100, y + 64, {soulSaved = true})
create("obj_arcadeVoid", x - 400, y, {f_gamemode_story = true})
create("obj_fireball", x + 100, y - 64)
local monster = create("obj_monster_wandering", x + 200, y,
  {e_name = "monster", drop = "obj_key_steel", e_target = "counter"})
create("obj_monster_phantom", x + 250, y, {owner_id = monster})
create("obj_monster_phantom", x + 250, y + 40, {e_name = "free"})
create("obj_corpse", x + 200, y + 100, {sprite_index = "spr_AbelDeath", image_index = 8})
for i = 1, 3 do create("ent_counter", x, y + 100, {e_name = "counter", e_tag = tostring(i), e_counter = 9}) end
create("ent_trigger", x, y + 200, {image_xscale = 40, image_yscale = 20, e_refresh = -1})
create("ent_calculator", x, y + 100, {e_input_a = "007", e_input_b = 0.1 + 0.2, e_activated = false})
create("ent_multiprogrammer", x, y + 100, {e_prog_value7 = "Дверь\n\"two\""})
create("ent_tick", x, y + 100, {e_tick_timer = 1e9})
create("ent_dialogue", x, y, {e_text_page3 = "two", e_option_8_target = "counter", e_portrait_angle = 15, e_progress = true})
create("ent_sound_3d", x, y, {e_sound = "music_box", e_sound_loop = true, e_activated = true})
create("ent_sound", x, y, {e_sound = "snd_switch", e_sound_fadeup = 50})
create("ent_light", x, y, {e_activated = true, e_light_sizeX = 2, e_glare_cindir = 45, e_follow = "relay"})
create("ent_decor", x - 200, y - 64, {e_activated = true, e_sprite = "spr_key", e_solid_type = 1, e_shadow = true})
create("ent_rotating", x - 200, y - 128, {e_activated = true, e_sprite = "spr_key", e_rot_speed = 0, e_sprite_angle = 30})
create("ent_display", x, y, {e_activated = true, e_text = "a#b"})
create("ent_fade", x, y, {e_activated = true, e_fade_alpha = 0.1, e_blending = 4})
create("ent_fog", x, y, {e_activated = true, e_fog_dir = 2})
create("ent_cinematic", x, y, {e_sprite = "spr_fog", e_progress = true, e_cgi_frame = true})
create("ent_operator", x, y, {e_op_operation = 9, e_op_input_angle = 1})
create("ent_sequencer", x, y, {e_move_player = "nowhere", e_sequence_dur = 90})
local relay = create("ent_activator", x, y + 100, {e_name = "relay", e_target = "counter", e_delay = 90})
frames(2)
activate(relay)
frames(60)
expect(relay.e_timer_delay == 60, "60 units to go, not " .. relay.e_timer_delay)
global.inventory_key_custom = {255, 65280}
global.storage05, global.prefabers_unique_id_last, global.player_toxins = "07", "000000042", 0.4
global.no_auto_heal_toxins = true
local autosave = read "save/nocthera_auto.nsave"
first("obj_controller").quadSeconds = 5
local x_before = monster.x

local text = games.save(1)
local saved = json(text)
expect(text:byte(-1) == 0 and text:find("\0", 1, true) == #text and not text:find "\n", "one line and one zero byte")
expect(#saved == 2, "two records")
local stats, things, entities = saved[1], saved[2].rm_hall_instances, saved[2].rm_hall_entities
expect(size(saved[2]) == 2 and size(things) == 36, "the room's things and its entities")
for _, name in ipairs{"build_version", "gamemode_randomrun", "observer_storage", "storage20", "entry_custommap_name"} do
  expect(stats[name] == global[name], name .. " is saved")
end
expect(stats.player_toxins == 1 and stats.player_health == 100, "nobody is saved dead")
expect(stats.storage05 == "07" and stats.prefabers_unique_id_last == "000000042", "texts keep their zeros")
expect(things.enemy_num == 2 and things.key_num == 2 and things.trigger_num == 2, "all but the owned phantom")
expect(entities.ent_activator_data[1].e_timer_delay == 60, "the relay's clock")

-- Something else happens, and then it never did.
for _, thing in ipairs(all "obj_pickable") do destroy(thing) end
destroy(monster)
global.storage05, global.inventory_key_custom, global.player_toxins = 1, {}, 50
player.x = x + 50
local function starts() return select(2, log():gsub("LEVEL_STARTED", "")) end
local starts_before = starts()
games.load(1)
expect(not global.game_freeze and starts() == starts_before, "the level goes on: it began long ago")
global.game_freeze = true
player = first "obj_Player"
expect(player.x == x and player.y == y, "the player stands where they saved")
expect(global.storage05 == "07" and #global.inventory_key_custom == 2 and global.player_toxins == 1, "what they own")
expect(first("obj_controller").quadSeconds == 5, "their powers run on")
expect(count "obj_fireball" == 0 and named("monster").x == x_before, "monsters, but no shots in flight")
expect(global.stats_items_goal == stats.stats_items_goal and global.stats_kills_goal == stats.stats_kills_goal,
       "the level's goals")
local past = global.game_events_log
expect(past[#past - 1] == "globals_loaded" and past[#past] == "fully_loaded_without_critical_errors", "loaded whole")
expect(log():find "LOAD_ANY" and log():find "LOAD_MANUAL" and global.achiev_stat_loadOnce, "the load is known")
expect(read "save/nocthera_auto.nsave" == autosave, "no autosave after a load")

-- What is saved now is the same, in the same order. Only clocks went on, and the view a bit.
local moving = {stats_time = 30, stats_time_total = 30, achiev_stat_ace_timer = 3, e_timer_delay = 3, e_timer_fog = 40, image_index = 99, void_rotation = 9,
                camera_y = 1, controller_y = 1, cursor_y = 1, scriptedSequence_y = 1}
local by_loading = {observer_storage = true, achiev_stat_loadOnce = true}
local function compare(before, after, path, name)
  if type(before) == "table" and type(after) == "table" then
    for name, value in pairs(before) do compare(value, after[name], path .. "." .. name, name) end
    expect(size(before) == size(after), path .. " has the same members")
  elseif moving[name] and before ~= after then
    near(before, after, moving[name], path)
  elseif not by_loading[name] then
    expect(before == after, ("%s: %s became %s"):format(path, before, after))
  end
end
compare(saved, json(games.save(2)), "save")

-- The relay fires after the rest of its delay: two seconds.
local counter = named "counter"
expect(counter.e_term_counter == 0, "it hasn't fired yet")
local rest = wait_until(function() return counter.e_term_counter == 1 end, 130)
near(rest, 118, 2, "frames left of two seconds")

-- What a small thing has swallowed comes out of it after the load, too.
local eater = create("obj_monster_spawn_claudia", x + 120, y - 100, {spd = 0})
create("obj_key", eater.x, eater.y, {key_color = 77, e_name = "eaten"})
wait_until(function() return not named "eaten" end, 60)
games.save(3)
destroy(eater)
games.load(3)
expect(not named "eaten", "it is inside")
expect(first("obj_monster_spawn_claudia").spd == 0, "whom a map holds in place stays there")
destroy(first "obj_monster_spawn_claudia")
expect(named("eaten").key_color == 77, "the same key")
