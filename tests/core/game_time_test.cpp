#include "core/game_time.h"

#include <gtest/gtest.h>

#include <cmath>
#include <limits>

#include "core/globals_time.h"

namespace {

// Two seconds at a frame rate, or as near as it comes.
template <class Frame>
void play(int frames_a_second, Frame frame) {
  global::delta_speed = 30.0 / frames_a_second;
  for (int i = 0; i < 2 * frames_a_second; ++i) frame();
  global::delta_speed = 0.5;
}

TEST(GameTime, everything_is_as_quick_at_every_frame_rate) {
  for (const int rate : {30, 60, 144, 240, 1050}) {
    double countdown = 45, since_beat = 0, straight = 0, eased = 0;
    int ended = 0, heard = 0, frame = 0, ended_in = 0;
    play(rate, [&] {
      ++frame;
      if (run_out(countdown)) ++ended, ended_in = frame;
      heard += beats(since_beat, 7.5);
      approach(straight, 100, 1);
      ease(eased, 100, 0.01);
    });
    SCOPED_TRACE(rate);
    EXPECT_EQ(ended, 1);
    EXPECT_NEAR(ended_in, 1.5 * rate, 1);
    EXPECT_NEAR(heard, 8, 1);
    EXPECT_NEAR(straight, 60, 1e-6);
    EXPECT_NEAR(eased, 100 * (1 - std::pow(0.99, 120)), 1e-6);
  }
}

TEST(GameTime, no_frame_stands_still_or_takes_long) {
  for (const double written : {0.0, -5.0, 1e9, std::numeric_limits<double>::quiet_NaN()}) {
    global::delta_speed = written;
    EXPECT_GT(frame_units(), 0) << written;
    EXPECT_LE(frame_units(), 3) << written;
  }
  global::delta_speed = 0.5;
}

}  // namespace
