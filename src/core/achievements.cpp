#include "core/achievements.h"

#include "console/globals_console.h"
#include "core/globals_game.h"
#include "core/message_box.h"
#include "core/service_statistics.h"
#include "runtime/dialog.h"
#include "runtime/service.h"

void grant_achievement(Achievement achievement) {
  if (global::game_disable_achievements || service::achievement(achievement.name())) return;
  if (service::set_achievement(achievement.name())) return;
  show_message_smart("ERROR! An achievement can't be written down. The disk is full, or the game may not write there.\n"
                     "The game tries again until you close it.");
}

void tell_and_grant_achievement(Achievement achievement) {
  debug::log(std::string(achievement.name()));
  grant_achievement(achievement);
}

void allow_achievements_again() {
  if (!global::console_complex_commands_enabled) global::game_disable_achievements = false;
}

void steam_clear_achievement_all() {
  if (!dialog::question("Are you sure you want to clear all NOCTHERA achievements?\n\nThis is an irreversible process!"))
    return;
  if (dialog::question("Some achievements may come back, as they are given by your stats.\n"
                       "Do you want to clear all NOCTHERA stats too?\n\nThis is an irreversible process!"))
    steam_clear_stats_all(true);
  for (const std::string_view name : achievement_names) service::clear_achievement(name);
  debug::log("Achievements are cleared");
}

void steam_give_achievement_all() {
  for (const std::string_view name : achievement_names) service::set_achievement(name);
}
