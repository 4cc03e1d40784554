#include "core/screens.h"

#include <algorithm>
#include <bitset>
#include <vector>

#include "core/hands_now.h"
#include "runtime/gamepad.h"
#include "runtime/keyboard.h"
#include "runtime/pointer.h"

namespace {

struct Shown {
  Screen screen;
  bool (*is_up)();
  ScreenShown::Answer answer;
  bool (*takes_letters)();
  unsigned ends = 0;  // a film
  void (*end)() = nullptr;
};
std::vector<Shown>& all_screens() {
  static std::vector<Shown> screens;  // filled before the program begins
  return screens;
}

const Shown* in_front() {
  const Shown* front = nullptr;
  for (const Shown& one : all_screens())
    if ((!front || one.screen > front->screen) && one.is_up()) front = &one;
  return front;
}

Screen screen_of_the_presses = Screen::level;

// The keys or buttons of a device that are held, but not for the level.
template <int any, std::size_t count>
class Elsewhere {
 public:
  using Question = bool (*)(int code);
  void follow(Question held, Question pressed, Question released) {
    for (std::size_t i = 0; i < count; ++i) {
      const int code = static_cast<int>(i);
      if (!held(code) && !released(code))
        codes_.reset(i);
      else if (pressed(code))
        codes_.set(i, screen_of_the_presses != Screen::level);
    }
  }
  void take(int code) { codes_.set(static_cast<std::size_t>(code)); }
  bool has(int code) const {
    if (code == any) return codes_.any();
    return code >= 0 && code < int{count} && codes_[static_cast<std::size_t>(code)];
  }

 private:
  std::bitset<count> codes_;
};
Elsewhere<key::any, 256> keys_elsewhere;
Elsewhere<mouse::any, mouse::any> clicks_elsewhere;
Elsewhere<-1, gamepad::buttons> pad_elsewhere;

}  // namespace

ScreenShown::ScreenShown(Screen screen, bool (*is_up)(), Answer answer, bool (*takes_letters)()) {
  all_screens().push_back({screen, is_up, answer, takes_letters});
}

FilmShown::FilmShown(bool (*is_up)(), unsigned ends, void (*end)(), Screen screen) {
  all_screens().push_back({screen, is_up, [](Press) {}, [] { return false; }, ends, end});
}

bool is_up(Screen screen) {
  return std::ranges::any_of(all_screens(), [screen](const Shown& one) { return one.screen == screen && one.is_up(); });
}

Screen screen_in_front() {
  const Shown* front = in_front();
  return front ? front->screen : Screen::level;
}

void begin_presses() {
  screen_of_the_presses = screen_in_front();
  keys_elsewhere.follow(keyboard::held, keyboard::pressed, keyboard::released);
  clicks_elsewhere.follow(mouse::held, mouse::pressed, mouse::released);
  pad_elsewhere.follow([](int button) { return gamepad::held(pad_that_counts(), button); },
                       [](int button) { return gamepad::pressed(pad_that_counts(), button); },
                       [](int button) { return gamepad::released(pad_that_counts(), button); });
}

void player_presses(Press press) {
  if (const Shown* front = in_front(); front && front->screen == screen_of_the_presses) front->answer(press);
}

void player_ends_film(unsigned by) {
  const Shown* front = in_front();
  if (front && front->screen == screen_of_the_presses && (front->ends & by)) front->end();
}

bool hears_presses(Screen screen) { return screen == screen_of_the_presses && screen == screen_in_front(); }

static bool level_was_in_front() { return screen_of_the_presses == Screen::level; }
bool is_for_level(int key) { return level_was_in_front() && !keys_elsewhere.has(key); }
bool mouse_is_for_level(int button) { return level_was_in_front() && !clicks_elsewhere.has(button); }
bool pad_is_for_level(int button) { return level_was_in_front() && !pad_elsewhere.has(button); }
bool pressed_in_level(int key) { return is_for_level(key) && keyboard::pressed(key); }
bool held_in_level(int key) { return is_for_level(key) && keyboard::held(key); }
bool released_in_level(int key) { return is_for_level(key) && keyboard::released(key); }

void take_from_level(int key) { keys_elsewhere.take(key); }

bool takes_letters() {
  const Shown* front = in_front();
  return front && front->takes_letters();
}
