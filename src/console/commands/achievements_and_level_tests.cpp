#include "console/console_command.h"
#include "console/globals_cheats.h"
#include "console/globals_console.h"
#include "console/strong_cheats.h"
#include "core/achievements.h"
#include "core/globals_game.h"
#include "core/service_statistics.h"
#include "enemies/monster_lost_object.h"
#include "entities/world/secret_entity.h"
#include "level/campaign.h"
#include "level/room_changes.h"
#include "player/pickable_object.h"
#include "player/player_object.h"
#include "runtime/dialog.h"
#include "runtime/room.h"
#include "runtime/service.h"
#include "world/ways/trigger_secret_object.h"

namespace {

bool grant_beta_tester(ConsoleLine&) {
  constexpr std::string_view achievement = "ACHIEVEMENT_BETA_TESTER";
  if (!global::game_disable_achievements && !service::achievement(achievement)) service::set_achievement(achievement);
  debug::log(achievement);
  return true;
}

bool clear_achievements(ConsoleLine&) {
  steam_clear_achievement_all();
  if (room::current() == Room("rm_menu_main")) suppress_room_goto("rm_menu_main");  // it shows them
  return true;
}

bool clear_statistics(ConsoleLine&) {
  steam_clear_stats_all();
  return true;
}

bool toggle_achievements(ConsoleLine&) {
  using namespace global;
  if (!console_complex_commands_enabled) game_disable_achievements = !game_disable_achievements;
  return true;
}

bool show_items(ConsoleLine&) {
  constexpr double before_the_dark = -15845;
  switch_on<PickableObject>();
  for (PickableObject& pickup : all<PickableObject>()) {
    pickup.depth = before_the_dark;
    pickup.image_blend = color::yellow;
  }
  return true;
}

bool remove_the_lost(ConsoleLine&) {
  switch_on<MonsterLostObject>();
  destroy_all<MonsterLostObject>();
  return true;
}

Position gathering_point(const PlayerObject& player) {
  const Level* level = level_in(room::current());
  return level && level->everything_fits.x > 0 ? level->everything_fits : Position{player.x, player.y};
}

template <class T>
void gather(const Position& point) {
  switch_on<T>();
  for (T& thing : all<T>()) {
    thing.x = point.x;
    thing.y = point.y;
  }
}

// Can the level be completed to the last monster, pickup and secret?
bool complete_level(ConsoleLine&) {
  const PlayerObject* player = first<PlayerObject>();
  if (!player) return false;
  kill_all_monsters();
  global::cheat_godmode = true;
  overfill_meters();
  const Position point = gathering_point(*player);
  gather<PlayerObject>(point);
  gather<PickableObject>(point);
  for (PickableObject& pickup : all<PickableObject>()) pickup.e_auto_pickup = pickup.e_allowplayer = true;
  gather<TriggerSecretObject>(point);
  gather<SecretEntity>(point);
  return true;
}

const ConsoleCommands achievements_and_level_tests_commands{{
    {.words = {"test13", "тест"}, .run = grant_beta_tester},
    {.words = {"erase achievements", "стереть ачивки", "clear achievements"}, .run = clear_achievements},
    {.words = {"clear stats", "стереть статы", "erase stats"}, .run = clear_statistics},
    {.words = {"give achievements", "дай ачивки"}, .run = just<steam_give_achievement_all>},
    {.words = {"disable achievements", "dis ach", "отключить достижения", "откл достиж"}, .run = toggle_achievements},
    {.words = {"show items", "показать предметы"}, .cheat = Cheat::marks, .run = show_items},
    {.words = {"nodegan", "нет деганов", "no degan", "no lost", "нет потеряных"},
     .cheat = Cheat::marks,
     .run = remove_the_lost},
    {.words = {"avid test", "заядлый тест"}, .run = complete_level},
}};

}  // namespace
