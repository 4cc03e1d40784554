#pragma once

#include "runtime/globals.h"

GLOBAL_OF_GAME_NOT_SAVED(int, call_in_frame_depth, 100)  // activations that one entity accepts in a frame
GLOBAL_OF_GAME_NOT_SAVED(bool, call_in_frame_overflow_ignore, false)  // drops the others without a message
GLOBAL(int, call_in_frame_overflow_message, 0)  // the last box that told of them
