#include "core/animation.h"

#include <gtest/gtest.h>

#include "core/globals_time.h"
#include "runtime/test_world.h"

namespace {

class AnimationTest : public TestWorld {};

TEST_F(AnimationTest, a_frame_is_entered_once) {
  struct {
    double current, previous;
    int entered;
  } const cases[] = {{4.25, 3.75, 4}, {4.75, 4.25, -1}, {0, -1, 0}, {0, -0.5, 0}, {2, 666, 2}};
  for (const auto& one : cases) {
    EXPECT_EQ(anim_get_frame(one.current, one.previous), one.entered) << one.current;
    for (int frame = 0; frame < 6; ++frame)
      EXPECT_EQ(anim_check_frame(frame, one.current, one.previous), frame == one.entered) << one.current;
  }
}

TEST_F(AnimationTest, a_loop_drops_its_overshoot_and_a_start_holds_its_last_frame) {
  global::delta_speed = 0.5;
  Instance& torch = create(Instance::type(), 0, 0);
  torch.image_index = 7.9;
  anim_loop(torch, 0.5, 8);
  EXPECT_EQ(torch.image_index, 0);
  double counter = 7.5;
  anim_loop_custom(counter, 1, 8, 2);
  EXPECT_EQ(counter, 2);

  torch.image_index = 8.9;
  for (int i = 0; i < 3; ++i) anim_start(torch, 0.5, 10);
  EXPECT_EQ(torch.image_index, 9);
  torch.image_index = 12;
  anim_start(torch, 0.5, 10);
  EXPECT_EQ(torch.image_index, 12);
}

}  // namespace
