#include "input/hands.h"

#include "core/device_in_hand.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/screens.h"
#include "input/globals_gamepad.h"
#include "player/combat_system_object.h"
#include "runtime/gamepad.h"
#include "runtime/keyboard.h"
#include "runtime/pointer.h"

namespace {

bool any_finger(bool (*does)(int finger)) {
  for (int finger = 0; finger < touch::fingers; ++finger)
    if (does(finger) && !touch::from_mouse(finger)) return true;
  return false;
}

bool mouse_is_used() {
  return mouse::moved() || mouse::pressed(mouse::any) || mouse::pressed(mouse::wheel_up) ||
         mouse::pressed(mouse::wheel_down);
}

// A level that sleeps behind a menu hears no key that is let go.
void let_go_of_sleeping_level() {
  global::interaction_down = false;
  for (CombatSystemObject& weapons : all_even_switched_off<CombatSystemObject>()) weapons.disable_auto_targeting();
}

}  // namespace

Hands::Hands() { take_in_hand(Device::keyboard_and_mouse); }

void Hands::update(const InputGamepad& pad) {
  if (screen_in_front() != Screen::level) let_go_of_sleeping_level();
  constexpr double time_of_a_tap = 15;
  const bool on_pad = is_used(pad);
  if (any_finger(touch::held)) mouse_follows_finger_ = time_of_a_tap;
  run_out(mouse_follows_finger_);
  if (any_finger(touch::pressed))
    take_in_hand(Device::fingers);
  else if (keyboard::pressed(key::any) || (mouse_is_used() && mouse_follows_finger_ == 0))
    take_in_hand(Device::keyboard_and_mouse);
  else if (on_pad)
    take_in_hand(Device::gamepad);
}

// A stick counts as it moves: one that lies on the table, leaning, is in nobody's hand.
bool Hands::is_used(const InputGamepad& pad) {
  const int slot = pad.gamepad_id;
  if (slot == InputGamepad::no_gamepad || global::ignore_gamepad) return false;
  bool is_used = gamepad::hat(slot) != 0;
  for (int button = 0; button < gamepad::buttons; ++button) is_used |= gamepad::pressed(slot, button);
  for (int axis = gamepad::left_x; axis <= gamepad::right_y; ++axis) {
    double& before = sticks_[static_cast<std::size_t>(axis)];
    const double now = gamepad::axis(slot, axis);
    is_used |= now != before;
    before = now;
  }
  return is_used;
}
