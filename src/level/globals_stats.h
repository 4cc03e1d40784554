#pragma once

#include "core/progress.h"

// Times are thirtieths of a second.

// In this level.
GLOBAL_OF_PROGRESS(int, stats_kills, 0)
GLOBAL_OF_PROGRESS(int, stats_items, 0)
GLOBAL_OF_PROGRESS(int, stats_secrets, 0)
GLOBAL_OF_PROGRESS(int, stats_kills_goal, 0)
GLOBAL_OF_PROGRESS(int, stats_items_goal, 0)
GLOBAL_OF_PROGRESS(int, stats_secrets_goal, 0)
GLOBAL_OF_PROGRESS(double, stats_time, 0)
GLOBAL(int, stats_minutes, 0)
GLOBAL(int, stats_seconds, 0)

// In this game.
GLOBAL_OF_PROGRESS(int, stats_kills_total, 0)
GLOBAL_OF_PROGRESS(int, stats_items_total, 0)
GLOBAL_OF_PROGRESS(int, stats_secrets_total, 0)
GLOBAL_OF_PROGRESS(int, stats_kills_total_goal, 0)
GLOBAL_OF_PROGRESS(int, stats_items_total_goal, 0)
GLOBAL_OF_PROGRESS(int, stats_secrets_total_goal, 0)
GLOBAL_OF_PROGRESS(double, stats_time_total, 0)
GLOBAL_OF_GAME_NOT_SAVED(int, stats_hours_total, 0)
GLOBAL_OF_GAME_NOT_SAVED(int, stats_minutes_total, 0)
GLOBAL_OF_GAME_NOT_SAVED(int, stats_seconds_total, 0)
GLOBAL(double, stats_time_personal, 0)  // in the personal hell
GLOBAL_OF_PROGRESS(int, stats_soulsave_total, 0)
GLOBAL_OF_PROGRESS(int, stats_soulkill_total, 0)
GLOBAL_OF_PROGRESS(int, stats_unforgiven_kills, 0)
GLOBAL(bool, stats_self_defence, false)

// Every finished level so far reached its goal.
GLOBAL_OF_PROGRESS(bool, stats_100percent_kills, true)
GLOBAL_OF_PROGRESS(bool, stats_100percent_items, true)
GLOBAL_OF_PROGRESS(bool, stats_100percent_secrets, true)

GLOBAL_OF_PROGRESS(double, arcade_score, 0)
