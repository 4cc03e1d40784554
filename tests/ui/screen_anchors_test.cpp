#include "core/screen_anchors.h"

#include <gtest/gtest.h>

#include "runtime/test_world.h"

namespace {

class ScreenAnchors : public TestWorld {};

TEST_F(ScreenAnchors, lie_on_the_windows_edges) {
  const struct {
    double width, height;
    int anchor;
    double x, y;
  } cases[] = {
      {2400, 1080, 8, 426.67, 0},  {2400, 1080, 2, -106.67, 0}, {2400, 1080, 5, 160, 240}, {2400, 1080, 7, 426.67, 120},
      {2400, 1080, 0, 0, 0},       {960, 720, 2, 0, 0},         {960, 720, 6, 320, 240},   {960, 720, 1, 160, 120},
      {600, 600, 9, 160, -40},     {600, 600, 4, 0, 280},       {600, 600, 3, 0, 120},     {600, 600, 10, 0, -40},
      {600, 600, -1, 0, -40},
  };
  for (const auto& one : cases) {
    const Position place =
        get_selected_anchor_offset_from_window_gui_anchor(one.anchor, window_get_gui_anchor(one.width, one.height));
    EXPECT_NEAR(place.x, one.x, 0.01) << one.width << " " << one.anchor;
    EXPECT_NEAR(place.y, one.y, 0.01) << one.width << " " << one.anchor;
  }
}

}  // namespace
