#include "ui/menu/list_window.h"

#include <gtest/gtest.h>

namespace {

TEST(ListWindow, FollowsTheHighlightAroundBothEnds) {
  struct {
    int count, top, highlight, direction;
    int next, new_top;
  } cases[] = {
      {17, 0, 15, 1, 16, 1}, {17, 1, 16, 1, 0, 0}, {20, 0, 0, -1, 19, 4}, {20, 4, 4, -1, 3, 3},
      {20, 4, 10, -1, 9, 4}, {3, 0, 2, 1, 0, 0},   {3, 0, 0, -1, 2, 0},
  };
  for (const auto& one : cases) {
    ListWindow window{one.top, std::min(one.top + ListWindow::rows, one.count)};
    EXPECT_EQ(window.follow(one.highlight, one.direction, one.count), one.next) << one.count << " " << one.highlight;
    EXPECT_EQ(window.top, one.new_top) << one.count << " " << one.highlight;
    EXPECT_EQ(window.down, std::min(one.new_top + ListWindow::rows, one.count)) << one.count << " " << one.highlight;
  }
}

// Of twenty files sixteen are in sight after each deletion, or all that are left.
TEST(ListWindow, StaysFullAsRowsGo) {
  ListWindow window{4, 20};
  for (int count = 19; count >= 0; --count) {
    window.keep_full(count);
    EXPECT_EQ(window.down - window.top, std::min(count, ListWindow::rows));
    EXPECT_LE(window.down, count);
  }
}

}  // namespace
