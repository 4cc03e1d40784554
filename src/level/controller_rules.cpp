#include <utility>

#include "core/calendar.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "level/controller_object.h"
#include "level/game_logo.h"
#include "level/globals_level.h"
#include "level/seasonal_events.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "save/globals_save.h"
#include "world/levelflow/level_end_object.h"

// One frame of a level. Each group of rules is a part of its own, in rules/.

using namespace global;

void ControllerObject::step() {
  if (delta_fix < 2) open();
  if (delta_fix == 2 && (!game_freeze || game_save_block)) play_by_the_rules();
}

// The first frame stands still, so that everything in the level is set up before anything acts.
void ControllerObject::open() {
  if (delta_fix++ == 0) return opening_hold_.take();
  opening_hold_.give_back();
  thaw();
}

void ControllerObject::play_by_the_rules() {
  // Whether the player lives is decided once and holds for the whole frame, whatever the rules do to the meters.
  player_alive_term = !a_meter_is_empty();
  look_for_christmas();
  recovery.run(player_alive_term);
  map.progress();
  feelings.run(player_alive_term);
  death.run(player_alive_term);
  recovery.end_invulnerability();
  powers.run();
  hud.run();
  if (!std::exchange(level_init, true)) saving.save_at_the_start(player_alive_term);
  run_out(flashlight_flick);
  count_time();
  saving.run();
  fade_level();
  game_logo().update();
  watch_for_achievements();
  hints.run(player_alive_term);
}

void ControllerObject::look_for_christmas() {
  if (event_giftInit) return;
  event_giftInit = true;
  if (is_christmas()) event_christmas_start();
}

void ControllerObject::fade_level() {
  if (level_completed && level_fade_alpha <= 0) LevelEndObject::read_film_ahead();
  const bool has_faded = approach(level_fade_alpha, level_completed, 0.075);
  if (!level_completed || !has_faded || exists<LevelEndObject>()) return;
  sorcery_progress = false;
  create<LevelEndObject>(x, y, depth);
}
