#include "core/achievements.h"

#include <gtest/gtest.h>

#include "core/globals_game.h"
#include "core/service_statistics.h"
#include "runtime/machine.h"
#include "runtime/service.h"
#include "runtime/test_world.h"

namespace {

class AchievementsTest : public TestWorld {};

TEST_F(AchievementsTest, cheated_games_count_for_nothing) {
  global::game_disable_achievements = true;
  grant_achievement("ACHIEVEMENT_THEEND");
  count_statistic("STAT_KILLS", 12);
  keep_record("STAT_DEATHRUN", 5);
  EXPECT_FALSE(service::achievement("ACHIEVEMENT_THEEND"));
  EXPECT_EQ(service::statistic("STAT_KILLS"), 0);
  EXPECT_EQ(service::statistic("STAT_DEATHRUN"), 0);

  global::game_disable_achievements = false;
  grant_achievement("ACHIEVEMENT_THEEND");
  count_statistic("STAT_KILLS");
  count_statistic("STAT_KILLS", 12);
  for (const int laps : {5, 3, 6}) keep_record("STAT_DEATHRUN", laps);
  EXPECT_TRUE(service::achievement("ACHIEVEMENT_THEEND"));
  EXPECT_EQ(service::statistic("STAT_KILLS"), 13);
  EXPECT_EQ(service::statistic("STAT_DEATHRUN"), 6);
}

TEST_F(AchievementsTest, clearing_asks_first) {
  global::game_disable_achievements = true;
  steam_give_achievement_all();
  service::set_statistic("STAT_KILLS_EXPLOSED", 7);
  machine::dialogs::answer_questions(false);
  steam_clear_achievement_all();
  steam_clear_stats_all();
  EXPECT_TRUE(service::achievement("ACHIEVEMENT_GIFTS"));
  EXPECT_EQ(service::statistic("STAT_KILLS_EXPLOSED"), 7);

  machine::dialogs::answer_questions(true);
  steam_clear_achievement_all();
  for (const std::string_view name : achievement_names) EXPECT_FALSE(service::achievement(name)) << name;
  EXPECT_EQ(service::statistic("STAT_KILLS_EXPLOSED"), 0);
}

}  // namespace
