#include "world/levelflow/arcade_void_object.h"

#include "core/game_time.h"
#include "core/service_statistics.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "runtime/sound.h"
#include "world/levelflow/level_exit.h"

void ArcadeVoidObject::step() {
  if ((void_rotation += frame_units()) > 360) void_rotation = 0;
}

void ArcadeVoidObject::touch_player(Instance&) {
  if (global::arcade_finish) return;
  if (!global::achiev_stat_Cheated) {
    keep_record("STAT_DEATHRUN", global::gamemode_deathrun);
    if (global::level_lantern || global::gamemode_lanterns) count_statistic("STAT_CUSTOMLANTERN");
  }
  add_exit_score();
  global::arcade_finish = true;
  sound::play("sound_FX_arcadeVoidOut");
}
