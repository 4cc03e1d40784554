#include "newcore/get_chance.h"

#include <gtest/gtest.h>

TEST(GetChance, happens_in_so_many_of_a_hundred_cases) {
  chance::seed(7);
  const auto times = [](double percentage) {
    int happened = 0;
    for (int i = 0; i < 4000; ++i) happened += get_chance(percentage);
    return happened;
  };
  EXPECT_EQ(times(-5), 0);
  EXPECT_EQ(times(0), 0);
  EXPECT_NEAR(times(25), 1000, 150);
  EXPECT_EQ(times(100), 4000);
}
