#pragma once

#include "runtime/globals.h"

// Game events as bits: 1 any save, 2 any load, 4 manual save, 8 manual load, 16 autosave, 64 and 128 save and load
// of the personal hell, 256 cheats, 512 level started, 1024 abandoned, 2048 finished.
GLOBAL(int, observer_storage, 0)    // raised, and not yet seen by an observer
GLOBAL(int, observer_clear_bits, 0)  // seen, to be cleared when the next frame begins

// Raises events. Observers that watch act before this returns, so that what they change is in the save.
void observers_act_to(int bits);
