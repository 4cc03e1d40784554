#include "ui/hud/vitals_bars.h"

#include <gtest/gtest.h>

TEST(VitalsBarsTest, the_first_and_the_last_frame_are_for_full_and_empty_meters_alone) {
  struct Case {
    double meter;
    int frame;
  };
  for (const auto& [meter, frame] :
       {Case{120, 0}, {100, 0}, {99, 1}, {90, 1}, {89, 2}, {50, 5}, {10, 9}, {5, 10}, {0.5, 10}, {0, 11}, {-3, 11}})
    EXPECT_EQ(bar_frame(meter), frame) << "at " << meter;
}
