#include "core/hands_now.h"

#include "input/legacy_gamepad.h"
#include "input/legacy_touch_controller.h"

HandsNow hands_now() {
  const LegacyGamepad& pad = *the<LegacyGamepad>();
  const LegacyTouchController& touch = *the<LegacyTouchController>();
  return {.point = touch.is_mouse_pointing(),
          .on_pad = pad.is_gamepad_on_use(),
          .aim = pad.is_right_stick_on_use(),
          .walk = touch.get_movement_pressed() || pad.is_left_stick_on_use()};
}

int pad_that_counts() {
  const LegacyGamepad* pad = the<LegacyGamepad>();
  return pad ? pad->gamepad_id : no_pad;
}

void let_go_of_cursor() { the<LegacyTouchController>()->reset_cursor(); }
