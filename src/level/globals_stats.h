#pragma once

#include "runtime/globals.h"

GLOBAL(double, stats_time, 0)        // in this level, in thirtieths of a second
GLOBAL(double, stats_time_total, 0)  // in this game
