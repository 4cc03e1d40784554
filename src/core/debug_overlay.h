#pragma once

#include "runtime/globals.h"

GLOBAL(int, debug_overlay, 0)  // 1: what a frame costs; 2: and the end of the debug log

void draw_debug_overlay();
