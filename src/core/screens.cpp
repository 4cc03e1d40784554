#include "core/screens.h"

#include <algorithm>
#include <vector>

namespace {

struct Shown {
  Screen screen;
  bool (*is_up)();
};
std::vector<Shown>& all_screens() {
  static std::vector<Shown> screens;  // filled before the program begins
  return screens;
}

}  // namespace

ScreenShown::ScreenShown(Screen screen, bool (*is_up)()) { all_screens().push_back({screen, is_up}); }

bool is_up(Screen screen) {
  return std::ranges::any_of(all_screens(), [screen](const Shown& one) { return one.screen == screen && one.is_up(); });
}

Screen screen_in_front() {
  Screen front = Screen::level;
  for (const Shown& one : all_screens())
    if (one.screen > front && one.is_up()) front = one.screen;
  return front;
}
