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
  void give_way_to_workshop();
  void toggle_developer_mode();

  std::array<TouchButton, button_count> buttons_;

  // What the workshop tells stands where the buttons of other menus are: there they line up below it. Each keeps the
  // place here that it hasn't now.
  struct Place {
    Button button;
    double x, y, scale;
    TouchButton::Anchor anchor = TouchButton::Anchor::bottom_right;
  };
  std::array<Place, 5> other_places_{{{previous_setting, -154, -22, 14},
                                      {previous_option, -122, -22, 14},
                                      {next_option, -90, -22, 14},
                                      {next_setting, -58, -22, 14},
                                      {ok, -22, -22, 18}}};
  bool below_workshop_ = false;
  SuperNiceCheatInput<Button> the_k_code_;
};
