#include "core/program/gamecontroller_object.h"

#include "console/dev_gameconsole_object.h"
#include "console/globals_console.h"
#include "core/audio_controller.h"
#include "core/console.h"
#include "core/debug_overlay.h"
#include "core/display.h"
#include "core/entities_log.h"
#include "core/event_banner.h"
#include "core/fonts.h"
#include "core/game_centre.h"
#include "core/game_time.h"
#include "core/globals_camera.h"
#include "core/globals_game.h"
#include "core/globals_time.h"
#include "core/preferences.h"
#include "core/program/command_line.h"
#include "core/program/crash_handler.h"
#include "core/program/developer_tools.h"
#include "core/program/rich_presence.h"
#include "core/read_only_constants.h"
#include "core/screen_anchors.h"
#include "core/screens.h"
#include "core/version.h"
#include "core/which_core.h"
#include "core/workshop_maps.h"
#include "custommap/custommap.h"
#include "custommap/custommap_room.h"
#include "effects/legacy_particles.h"
#include "entities/entity_object.h"
#include "entities/observers.h"
#include "input/pressed_keys.h"
#include "level/controller_object.h"
#include "level/globals_scenario.h"
#include "level/globals_stats.h"
#include "level/new_game.h"
#include "level/personal_hell.h"
#include "level/room_changes.h"
#include "newcore/font_general.h"
#include "newcore/time_step.h"
#include "player/custom_character.h"
#include "player/globals_player.h"
#include "player/inventory.h"
#include "runtime/clock.h"
#include "runtime/dialog.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/numbers.h"
#include "runtime/pointer.h"
#include "runtime/program.h"
#include "runtime/room.h"
#include "runtime/service.h"
#include "runtime/sound.h"
#include "runtime/window.h"
#include "save/game_nload_room.h"
#include "save/placed_things.h"
#include "ui/menu/options_pages.h"

namespace {

Ref<GamecontrollerObject> the_controller;

constexpr double particles_depth = -15850;
constexpr double time_of_one_particle_step = 0.5, most_particle_time = 4;  // a little more than the longest frame
constexpr double largest_view = 100'000;  // a map may ask for any, and fog would cover it without end

void free_emitters() {
  audio_controller().clear();
  debug::log("Audio emitters deleted.");
}

void set_volumes() {
  sound::set_bus_gain(Bus::sound, global::config_sound, 1);
  sound::set_bus_gain(Bus::voice, global::config_voice, 1);
  sound::set_bus_gain(Bus::music1, global::config_music, 1);
  sound::set_bus_gain(Bus::music2, global::config_music, 1);
}

void make_particles() {
  global::partsystem = ParticleSystem::make(particles_depth);
  part_explosion_init();
  part_blood_init();
  part_fireball_init();
  part_slime_init();
  part_plasma_init();
  part_smoke_init();
  part_runes_init();
  part_items_init();
  part_events_init();
  part_teleport_init();
  part_teleball_init();
  part_spark_init();
  part_infection_init();
  part_pike_init();
  part_steam_init();
  part_cyclers_init();
}

void run_start_script() {
  if (!files::exists("scripts/ignite.nscript")) return;
  execute_console_command("run script_internal", {.sounds = false, .script = "ignite", .assets_folder = "scripts"});
}

bool boot_sounds_are_loaded() {
  return sound::loaded(Bus::music1) && sound::loaded(Bus::music2) && sound::loaded(Bus::voice);
}

// A room's first frames are slow, and nothing should leap because of them.
void measure_time_step() {
  if (global::delta_speed_fixed_for_next_frames > 0)
    --global::delta_speed_fixed_for_next_frames;
  else
    global::delta_speed = clock_time::frame_seconds() * 30;
}

// A moment after a teleport, doors trust the player again.
void forget_teleport() {
  int& left = global::player_is_suspected_in_teleportation;
  left = std::max(left, clock_time::sixtieths()) - clock_time::sixtieths();
}

}  // namespace

GamecontrollerObject* gamecontroller() { return the_controller; }

Instance* game_centre() { return gamecontroller(); }

GameController& new_core() { return *gamecontroller()->game_controller; }

void publish_view() { gamecontroller()->publish_view(); }

bool replace_lost_game_centre(double x, double y, double depth) {
  if (gamecontroller()) return false;
  create<GamecontrollerObject>(x, y, depth);
  return true;
}

bool is_export_wanted() {
  const GamecontrollerObject* game = gamecontroller();
  return game && (game->save_level_on_next_frame || game->save_full_level_on_next_frame ||
                  game->save_all_story_levels > 0);
}

bool is_picture_taken() { return gamecontroller() && gamecontroller()->wrap_progress; }

void GamecontrollerObject::created() {
  if (the_controller) {
    abort_clean_up_ = true;
    remove();
    return;
  }
  the_controller = *this;
  persistent = true;
  depth = -15900;
  legacy_gamepad = std::make_unique<LegacyGamepad>();
  legacy_touch_controller = std::make_unique<LegacyTouchController>();
  game_controller = std::make_unique<GameController>();
  entities_raw_asset_controller = std::make_unique<EntitiesRawAssetController>();
}

void GamecontrollerObject::game_start() {
  game_controller->programme_start();
  steam_update_rich_presence();
  game_textures_prefetch();
  version_initialize();
  chance::seed_from_clock();
  debug::log("Game version is " + global::build_version);
  make_fonts();
  global::font_default = global::config_newcore_test ? font_general() : global::font_classic;
  config_begin();
  choose_core();
  read_service_ids();
  list_workshop_maps();
  set_volumes();
  global::scenario_consequence = std::make_shared<List>(scenario_entries, Value(0));
  make_particles();
  rotate_entities_log();
  log_to_entities_file("GAME STARTED");
  window::keep_awake(true);
  mouse::show_system_cursor(false);
  config_player_load("config/nocthera_character.nchar");
  for (const Bus bus : {Bus::music1, Bus::music2, Bus::voice}) sound::load_in_background(bus);
  game_set_framerate();
  game_set_resolution();
  window::center();
  window::set_full_screen(!global::config_windowed);
  inventory_reset();
  program::on_error(handle_crash);
  run_start_script();
}

void GamecontrollerObject::room_start() {
  using namespace global;
  note_placed_things();
  choose_core();
  game_controller->room_start();
  steam_update_rich_presence();
  last_console_command.clear();
  room_name = room::name();
  thaw();
  version_initialize();
  delta_speed_fixed_for_next_frames = 3;
  delta_speed = 0.5;
  particles_delta_progress = 0.05;
  if (!in_new_core()) {
    game_controller->camera.setup(320, 240);
    game_set_resolution();
  }
  // What maps may set, too, is named in custommap/map_globals.cpp, or this would undo it.
  camera_w = view::width;
  camera_h = view::height;
  camera_angle = camera_shake = 0;
  camera_w_hard_zoom = camera_h_hard_zoom = 1;
  publish_view();
  const EventBanner banner(*this, "Room Start");
  debug::log("Room " + room::name() + " started.");
}

void GamecontrollerObject::publish_view() {
  global::camera_x = view::x;
  global::camera_y = view::y;
  x = view::x + global::camera_w / 2;
  y = view::y + global::camera_h / 2;
}

// The order counts: time is measured before anybody spends it; a map's own globals come before those of a loaded game,
// whose level isn't announced as one that begins; and presses go to the screen that is in front when all this is done.
void GamecontrollerObject::begin_step() {
  using namespace global;
  choose_core();
  interaction = false;
  partsystem_steps = particles_delta_progress >= time_of_one_particle_step;
  game_controller->early_update();
  if (!game_init && room::current() == Room("rm_loading") && boot_sounds_are_loaded()) leave_loading_room();
  if (window_centrify) window::center();
  window_centrify = false;
  measure_time_step();
  forget_teleport();
  if (timer_debug_300_steps < 1) timer_debug_300_steps = 300;
  --timer_debug_300_steps;
  finish_start_of_custommap();
  if (game_loading_progress) apply_loaded_game();
  font_default = config_font == 1 ? font_nocthera : font_classic;
  draw::set_font(font_default);
  capture_.export_requested_levels();
  if (!e_term_level_start_init && stats_time < 1) announce_level_start();
  advance_dialogue();
  observer_storage &= ~observer_clear_bits;
  observer_clear_bits = 0;
  begin_presses();
  hands_.update(*legacy_gamepad);
  legacy_touch_controller->update();
  legacy_gamepad->update();
  answer_pressed_keys();
}

void GamecontrollerObject::leave_loading_room() {
  game_init = true;
  Room next = "rm_disclaimer";
  if (is_first_run()) {
    game_first_run();
    next = "rm_langmenu";
  }
  if (global::config_newcore_test) next = "rm_newcore_test";
  if (const Room asked_for = game_parse_and_execute_start_parameters()) next = asked_for;
  suppress_room_goto(next);
}

void GamecontrollerObject::apply_loaded_game() {
  game_nload_room();
  steam_update_rich_presence();  // the room began when only the last game was known
  for (EntityObject& entity : all<EntityObject>()) entity.start();
  global::game_loading_progress = false;
  thaw();
  e_term_level_start_init = true;  // the level began long ago
}

void GamecontrollerObject::announce_level_start() {
  e_term_level_start_init = true;
  if (exists<ControllerObject>() && files::folder_exists("scripts/scripts_auto"))
    execute_console_command("run scripts_auto", {.sounds = false});
  if (in_personal_hell()) return;
  observers_act_to(GameEvent::level_started);
}

void GamecontrollerObject::advance_dialogue() {
  using namespace global;
  interaction_dialogues = false;
  if (!auto_click_enabled) return;
  const bool typing = sound::playing("snd_menu_typing") || sound::playing("snd_menu_typingB") ||
                      sound::playing("snd_menu_typingStart");
  if (interaction_dialoguess_delay > 0 && typing) auto_click_timer = interaction_dialoguess_delay;
  if (auto_click_timer < 1) {
    auto_click_timer = interaction_dialoguess_delay;
    interaction_dialogues = true;
  } else {
    auto_click_timer -= frame_units();
  }
}

void GamecontrollerObject::step() {
  audio_controller().progress();
  messages.step();
  if (in_new_core()) game_controller->update();
  service::update();
  hand_over_requested_screenshot();
  answer_developer_keys(capture_);
}

void GamecontrollerObject::end_step() {
  using namespace global;
  if (in_new_core()) {
    game_controller->late_update();
  } else {  // characters in players' maps get their shapes and bleed, too
    game_controller->asset_manager.cache_assets();
    game_controller->particle_controller.update(game_freeze ? 0 : new_core_step());
  }
  if (partsystem) {
    particles_delta_progress = std::min(particles_delta_progress, most_particle_time);
    for (; particles_delta_progress >= time_of_one_particle_step; particles_delta_progress -= time_of_one_particle_step)
      partsystem.step();
  }
  if (!game_freeze && !exists<DevGameconsoleObject>()) particles_delta_progress += frame_units();
  partsystem_steps = particles_delta_progress >= time_of_one_particle_step;
  publish_view();
  if (!wrap_progress && !in_new_core()) {
    view::width = clamped(camera_w * camera_w_hard_zoom, -largest_view, largest_view);
    view::height = clamped(camera_h * camera_h_hard_zoom, -largest_view, largest_view);
  }
  player_teleport_previous = player_teleport;
}

void GamecontrollerObject::draw() {
  if (in_new_core()) game_controller->draw();
}

void GamecontrollerObject::draw_gui() {
  if (in_new_core()) {
    game_controller->draw_gui();
  } else if (!global::game_outside_frame) {
    window_draw_borders();
    draw::sprite("spr_gameborder", 0, 0, 0);
  }
  legacy_touch_controller->draw_gui();
  draw_debug_overlay();
  mouse_pointer_.draw();
}

void GamecontrollerObject::dialog_event(const Record& event) { messages.closed(event.get("id").whole()); }

void GamecontrollerObject::system_event(const Record& event) {
  legacy_gamepad->async_system(event);
  game_controller->async_system(event);
}

void GamecontrollerObject::room_end() {
  capture_.end_of_room();
  const EventBanner banner(*this, "Room End");
  debug::log("Room " + room::name() + " ended.");
  keep_open_options();
  custommap_clear();
  give_back_preferences();
  // Whatever a map has written, the game alone goes on into the next room.
  for (Instance& thing : all_even_switched_off<Instance>()) thing.persistent = false;
  persistent = true;
  game_controller->room_end();
  free_emitters();
  e_term_level_start_init = false;
}

void GamecontrollerObject::game_end() {
  const EventBanner banner(*this, "Game End");
  game_controller->programme_end();
  log_to_entities_file("GAME ENDED");
  service::end();
  window::keep_awake(false);
  destroy_particle_types();
  global::partsystem.destroy();
  debug::log("All particles destroyed.");
  free_fonts();
  debug::log("Fonts destroyed.");
  game_textures_flush();
  free_console_resources();
  debug::log("Complex console resources destroyed.");
  free_read_only_constants();
  debug::log("Mapping constants destroyed");
}

void GamecontrollerObject::clean_up() {
  if (abort_clean_up_) return;
  const EventBanner banner(*this, "Clean Up");
  game_controller->clear();
  custommap_clear();
  config_load();
  entities_raw_asset_controller->clear_all_assets();
  free_emitters();
}
