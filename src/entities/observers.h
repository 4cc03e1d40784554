#pragma once

#include "core/progress.h"

// What a map's observers may wait for, a bit each.
enum class GameEvent : int {
  save_any = 1,
  load_any = 2,
  save_manual = 4,
  load_manual = 8,
  save_auto = 16,
  save_personal_hell = 64,
  load_personal_hell = 128,
  cheats_used = 256,
  level_started = 512,
  level_abandoned = 1024,
  level_finished = 2048,
};

GLOBAL_OF_PROGRESS(int, observer_storage, 0)     // events that no observer has seen yet
GLOBAL(int, observer_clear_bits, 0)  // seen, to be cleared when the next frame begins

// Raises an event and notes it in the debug log. Observers that watch act before this returns, so that what they change
// is in the save.
void observers_act_to(GameEvent event);
