#include "ui/spawn_score.h"

#include "level/globals_gamemode.h"
#include "level/globals_stats.h"

void spawn_score(const Instance&, double amount, std::string_view) {
  if (global::gamemode_arcade) global::arcade_score += amount;
}
