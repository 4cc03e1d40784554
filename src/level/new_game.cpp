#include "level/new_game.h"

#include <algorithm>
#include <string_view>

#include "runtime/globals.h"

namespace {

constexpr std::string_view of_one_game[] = {
    "stats_kills_total", "stats_items_total", "stats_secrets_total", "stats_kills_total_goal",
    "stats_items_total_goal", "stats_secrets_total_goal", "stats_time_total", "stats_hours_total",
    "stats_minutes_total", "stats_seconds_total", "stats_soulsave_total", "stats_soulkill_total",
    "stats_unforgiven_kills", "gamemode_deathrun", "arcade_score", "personal_times", "scenario_consequence",
    "game_last_save_file", "entry_custommap_name"};

constexpr std::string_view families_of_one_game[] = {"achiev_stat_", "cheat_", "learn_", "stats_100percent_", "storage"};

bool belongs_to_one_game(std::string_view name) {
  return std::ranges::find(of_one_game, name) != std::end(of_one_game) ||
         std::ranges::any_of(families_of_one_game, [&](std::string_view family) { return name.starts_with(family); });
}

}  // namespace

void new_game_start() {
  for (const std::string& name : globals::names())
    if (belongs_to_one_game(name)) globals::reset(name);
}
