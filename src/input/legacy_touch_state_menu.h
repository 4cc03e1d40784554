#pragma once

#include <array>

#include "input/legacy_touch_state.h"
#include "input/super_nice_cheat_input.h"
#include "input/touch_button.h"

// The controls of menus, dialogue and the console: mostly buttons of a pad. Ten presses in the right order switch the
// developer mode.
class LegacyTouchStateMenu : public LegacyTouchState {
 public:
  explicit LegacyTouchStateMenu(LegacyTouchController& controller);

  // Something other than a pause or a scripted sequence asks for these controls. It can't be paused.
  bool is_menu() const;

  void draw_state(double, double) override { draw_buttons(); }
  void exit_state() override;

 protected:
  void update_buttons() override;
  void reset_buttons() override;
  void draw_buttons() const override;

 private:
  enum Button : std::size_t {
    back, ok, previous_option, next_option, previous_setting, next_setting, pause, help, erase, console, quick_command,
    copy, paste, button_count
  };
  static const std::array<Button, 10> the_code;

  bool is_there(Button button) const;
  void grow_console_buttons();
  void toggle_developer_mode();

  std::array<TouchButton, button_count> buttons_;
  SuperNiceCheatInput<Button> the_k_code_;
};
