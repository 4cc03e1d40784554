#include "world/levelflow/level_exit.h"

#include "core/message_box.h"
#include "core/service_statistics.h"
#include "level/controller_object.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "level/personal_hell.h"
#include "level/room_changes.h"
#include "player/meters.h"
#include "runtime/room.h"
#include "runtime/sound.h"

Room level_room(const Value& room_or_name) {
  const Room room = Room::from(room_or_name.asset());
  return room && room::exists(room.name()) ? room : Room();
}

void set_level_next(const Value& room_or_name) {
  if (const Room next = level_room(room_or_name))
    global::level_next = next;
  else
    report_recoverable_fault("WARNING! Can't find room \"" + room_or_name.text() + "\" to go to from the level's exit.");
}

void count_finished_level() {
  if (global::achiev_stat_Cheated) return;
  count_statistic("STAT_LEVELS");
  if (global::gamemode_randomrun) count_statistic("STAT_RANDOMRUN");
}

void add_exit_score() {
  if (global::gamemode_arcade) global::arcade_score += global::level_lantern ? 2000 : 1000;
}

void finish_level() {
  count_finished_level();
  add_exit_score();
  if (ControllerObject* level = first<ControllerObject>()) level->level_completed = true;
}

bool level_is_over() {
  const ControllerObject* level = first<ControllerObject>();
  return global::arcade_finish || (level && level->level_completed);
}

void go_to_next_level() {
  const Room next = level_room(global::level_next);
  suppress_room_goto(next ? next : Room("rm_menu_main"));
}

void finish_run() {
  using namespace global;
  if (arcade_finish || !player_alive() || in_personal_hell()) return;  // that has an end of its own
  if (!achiev_stat_Cheated) {
    keep_record("STAT_DEATHRUN", gamemode_deathrun);
    if (level_lantern || gamemode_lanterns) count_statistic("STAT_CUSTOMLANTERN");
  }
  add_exit_score();
  arcade_finish = true;
  sound::play("sound_FX_arcadeVoidOut");
}
