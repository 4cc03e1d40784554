#include "level/controller_object.h"

#include "core/event_banner.h"
#include "core/globals_game.h"
#include "core/level_music.h"
#include "core/preferences.h"
#include "effects/legacy_particles.h"
#include "entities/assets/entities_raw_asset_controller.h"
#include "entities/screen/open_talk.h"
#include "level/game_logo.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/one_of_a_kind.h"
#include "level/random_run_lists.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "render/camera_helpers.h"
#include "runtime/room.h"

void ControllerObject::created() {
  if (leaves_as_second(*this)) return;
  sound::set_listener(x, y);

  // What maps may set, too, is named in custommap/map_globals.cpp, or this would undo it.
  using namespace global;
  checkcursor_ = gui_cursor;
  checkhud_ = gui_hud;
  gui_hud = true;
  feelings.maniac_screen_alpha = player_maniac_state ? 1 : 0;
  player_allowcombat = player_allowflashlight = true;
  pain_start = false;
  SceneHold::set(false);
  inventory_map = false;
  inventory_map_score = 0;
  map.start();
  powers.begin();
  sanity_damage = 0;
  lantern_death = personal_begin = arcade_finish = hud_player_hurt = false;
  level_grid = {static_cast<int>(room::width() / 16), static_cast<int>(room::height() / 16)};

  sound::stop(level_music_playing());
  sound::stop("music_menu");
  saving.begin();
}

void ControllerObject::clean_up() {
  if (is_second(*this)) return;
  const EventBanner banner(*this, "Clean Up");
  game_logo().clear();
  // A level and its personal hell share the map's pictures and sounds.
  EntitiesRawAssetController* files = the<EntitiesRawAssetController>();
  if (files && !death.personal_enter && !personal_leave) files->clear_all_assets();
  global::partsystem.clear();
  powers.end();
  if (global::surface_thunder.exists()) {
    global::surface_thunder.free();
    debug::log("Thunder surface deleted.");
  }
  surface_bloom.clear();
  surface_lightmap.clear();
  global::level_grid = {};
  debug::log("Lantern grid destroyed.");
  map.clear();
  SceneHold::set(false);
  global::gui_cursor = checkcursor_;
  global::gui_hud = checkhud_;
}

void ControllerObject::interaction_add(const InteractionMarker& marker) {
  if (!global::config_gui || global::sequence_enabled || talk_waits_for_player()) return;
  interactions.push_back(marker);
  hints.hint_interact = true;
  hints.must_hold = marker.by_holding;
}

void ControllerObject::on_level_finish_or_abandon() {
  using namespace global;
  if (auto_reset_loot_tables) reset_all_random_run_lists();
  auto_reset_loot_tables = false;
  level_personal_hell_width = 1520;
  level_personal_hell_height = 2080;
}

void ControllerObject::give_back_volumes() {
  using namespace global;
  if (stored_config_sound == -1 || stored_config_voice == -1) return;
  config_sound = stored_config_sound;
  config_voice = stored_config_voice;
  sound::set_bus_gain(Bus::sound, config_sound, 1);
  sound::set_bus_gain(Bus::voice, config_voice, 1);
  stored_config_sound = stored_config_voice = -1;
}
