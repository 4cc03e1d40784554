#include "core/screens.h"

#include <algorithm>
#include <bitset>
#include <vector>

#include "runtime/keyboard.h"

namespace {

struct Shown {
  Screen screen;
  bool (*is_up)();
  ScreenShown::Answer answer;
  bool (*takes_letters)();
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
std::bitset<256> pressed_elsewhere;  // keys that are held, but not for the level

}  // namespace

ScreenShown::ScreenShown(Screen screen, bool (*is_up)(), Answer answer, bool (*takes_letters)()) {
  all_screens().push_back({screen, is_up, answer, takes_letters});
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
  for (std::size_t key = 0; key < pressed_elsewhere.size(); ++key) {
    const int code = static_cast<int>(key);
    if (!keyboard::held(code) && !keyboard::released(code))
      pressed_elsewhere.reset(key);
    else if (keyboard::pressed(code) && screen_of_the_presses != Screen::level)
      pressed_elsewhere.set(key);
  }
}

void player_presses(Press press) {
  if (const Shown* front = in_front(); front && front->screen == screen_of_the_presses) front->answer(press);
}

bool hears_presses(Screen screen) { return screen == screen_of_the_presses && screen == screen_in_front(); }

static bool went_down_in_level(int key) {
  return screen_of_the_presses == Screen::level && !pressed_elsewhere[static_cast<std::size_t>(key)];
}
bool pressed_in_level(int key) { return went_down_in_level(key) && keyboard::pressed(key); }
bool held_in_level(int key) { return went_down_in_level(key) && keyboard::held(key); }
bool released_in_level(int key) { return went_down_in_level(key) && keyboard::released(key); }

void take_from_level(int key) { pressed_elsewhere.set(static_cast<std::size_t>(key)); }

bool takes_letters() {
  const Shown* front = in_front();
  return front && front->takes_letters();
}
