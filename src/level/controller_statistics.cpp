#include <algorithm>
#include <utility>

#include "console/globals_cheats.h"
#include "core/achievements.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/globals_time.h"
#include "core/preferences.h"
#include "enemies/monster_phantom_object.h"
#include "enemies/prepare_remains.h"
#include "entities/observers.h"
#include "level/controller_object.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "level/personal_hell.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/item_object.h"
#include "render/camera_helpers.h"
#include "runtime/dialog.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/walls/window_object.h"
#include "world/ways/trigger_secret_object.h"

using namespace global;

namespace {

struct TimeOfDay {
  int hours, minutes, seconds;
};
TimeOfDay shown(double units) {
  const int whole = whole_of(units);
  return {whole / 108000, whole % 108000 / 1800, whole % 1800 / 30};
}

// Goes on being told in the log, now and then, while it holds.
void achieve_while(bool holds, Achievement achievement) {
  if (!holds) return;
  if (timer_debug_300_steps == 0) debug::log(achievement.name());
  grant_achievement(achievement);
}

// All of them, also those far away: walking off doesn't break a window.
bool every_window_is_broken() {
  bool any = false;
  for (const WindowObject& window : all_even_switched_off<WindowObject>()) {
    if (!window.destroyed) return false;
    any = true;
  }
  return any;
}

}  // namespace

void ControllerObject::room_start() {
  prepare_remains();
  set_camera_and_cursor_to_player();  // the view has just been set up anew
  stats_kills = stats_items = stats_secrets = stats_seconds = stats_minutes = 0;
  stats_time = 0;
  death_cinematic = 0;
  death_cinematic_lock = false;

  stats_kills_goal = 0;
  for (const EnemyObject& enemy : all<EnemyObject>())
    if (!enemy.is_harmless()) ++stats_kills_goal;
  for (const MonsterPhantomObject& phantom : all<MonsterPhantomObject>())
    if (!phantom.owner_id) --stats_kills_goal;
  stats_items_goal = count<ItemObject>();
  const ObjectType* secret_entity = ObjectType::named("ent_secret");
  stats_secrets_goal = count<TriggerSecretObject>() + (secret_entity ? count(*secret_entity) : 0);

  if (gamemode_custommap || personal_return || in_personal_hell()) return;
  debug::log("SET TO NOTHING A");
  observer_storage = 0;
}

void ControllerObject::count_time() {
  stats_time += frame_units();
  stats_time_total += frame_units();
  const TimeOfDay level = shown(stats_time), game = shown(stats_time_total);
  stats_minutes = level.hours * 60 + level.minutes;
  stats_seconds = level.seconds;
  stats_hours_total = game.hours;
  stats_minutes_total = game.minutes;
  stats_seconds_total = game.seconds;
  if (in_personal_hell()) stats_time_personal = stats_time;

  if (gamemode_arcade && !level_lantern) arcade_score -= frame_units() / 30;
  death_type = player_health <= 0 ? 3 : player_sanity <= 0 ? 1 : player_toxins <= 0 ? 2 : 0;
  arcade_score = std::max(arcade_score, 0.0);
}

void ControllerObject::watch_for_achievements() {
  if (config_controls != control_scheme::classic) achiev_stat_ctrlNotClassic = true;
  if (config_controls != control_scheme::rpg) achiev_stat_ctrlNotRPG = true;
  if (player_health < 100) achiev_stat_damageOnce = true;
  if (inventory_teleport && !achiev_stat_ace_start && (achiev_stat_ace_timer += frame_units()) > 30)
    achiev_stat_ace_start = true;

  const bool mansion = room::current() == Room("rm_level_mansion");
  achieve_while((mansion || room::current() == Room("rm_level_intro")) && every_window_is_broken(),
                "ACHIEVEMENT_WINDOWS");
  achieve_while(mansion && !gamemode_arcade && stats_minutes >= 12, "ACHIEVEMENT_CLUELESS");
  achieve_while(level_lantern, "ACHIEVEMENT_LANTERNS");
}

void ControllerObject::room_end() {
  if (std::exchange(has_ended_, true)) return;  // a players' map ends before the room does
  give_back_volumes();
  if (!personal_leave) recovery.finish();
  if (rune_protection) cheat_godmode = rune_protection = false;
  sorcery_progress = rune_vision = rune_quad = false;
  inventory_key_steel = inventory_key_brass = inventory_key_copper = false;
  inventory_key_custom = std::make_shared<List>();

  if (level_completed) {
    const auto book = [](int found, int goal, int& total_goal, bool& always_all) {
      total_goal += goal;
      if (goal > 0 && found < goal) always_all = false;
      if (!always_all) achiev_stat_noAvid = true;
    };
    book(stats_kills, stats_kills_goal, stats_kills_total_goal, stats_100percent_kills);
    book(stats_items, stats_items_goal, stats_items_total_goal, stats_100percent_items);
    book(stats_secrets, stats_secrets_goal, stats_secrets_total_goal, stats_100percent_secrets);
    observers_act_to(GameEvent::level_finished);
    on_level_finish_or_abandon();
  } else if (!death.personal_enter && !personal_leave) {
    observers_act_to(GameEvent::level_abandoned);
    on_level_finish_or_abandon();
  }
  saving.give_up();
}
