#pragma once

#include <string_view>
#include <vector>

#include "input/legacy_touch_state.h"
#include "input/level_buttons.h"
#include "input/touch_joystick.h"
#include "input/touch_pad.h"

// The controls of play: a stick on the left half of the screen, a pad for the cursor on the right one, and buttons.
class LegacyTouchStateLevel : public LegacyTouchState {
 public:
  explicit LegacyTouchStateLevel(LegacyTouchController& controller);

  void enter_state() override;  // with the layout as it was last saved
  void exit_state() override;

  TouchJoystick joystick_movement;
  TouchPad touchpad_cursor;

 protected:
  void update_buttons() override;
  void reset_buttons() override;
  void draw_buttons() const override;

 private:
  void load_layout();
  bool is_held(std::string_view id) const;

  std::vector<TouchButton> buttons_;  // in the order of `level_buttons`
};
