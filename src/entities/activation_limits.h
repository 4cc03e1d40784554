#pragma once

#include "runtime/globals.h"

GLOBAL(int, call_in_frame_depth, 100)  // activations that one entity accepts in a frame
GLOBAL(bool, call_in_frame_overflow_ignore, false)  // drops the others without a message
GLOBAL(int, call_in_frame_overflow_message, 0)  // the last box that told of them
