/*
 * Changes the player's counters at the service by reading the present value and writing a new one;
 * these updates do nothing while achievements are disabled.
 */
#include "core/service_statistics.h"

#include "core/globals_game.h"
#include "runtime/dialog.h"
#include "runtime/service.h"

void count_statistic(Statistic statistic, int amount) {
  if (global::game_disable_achievements) return;
  service::set_statistic(statistic.name(), service::statistic(statistic.name()) + amount);
}

void keep_record(Statistic statistic, int value) {
  // An equal value isn't written either: with a record of 7, another 7 returns here and 8 goes on.
  if (global::game_disable_achievements || value <= service::statistic(statistic.name())) return;
  service::set_statistic(statistic.name(), value);
}

void steam_clear_stats_all(bool force) {
  if (!force &&
      !dialog::question("Are you sure you want to clear all NOCTHERA stats?\n\nThis is an irreversible process!"))
    return;
  for (const std::string_view name : statistic_names) service::set_statistic(name, 0);
  debug::log("Stats are cleared");
}
