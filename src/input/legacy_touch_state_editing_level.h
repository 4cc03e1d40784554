#pragma once

#include <array>
#include <vector>

#include "input/legacy_touch_state.h"
#include "input/touch_button.h"
#include "input/touch_color_picker.h"
#include "input/touch_layout.h"

// The editor in which players arrange the controls of a level: they drag copies of them about, resize the one touched
// last and choose a colour for all. The level itself learns of it from the saved file.
class LegacyTouchStateEditingLevel : public LegacyTouchState {
 public:
  explicit LegacyTouchStateEditingLevel(LegacyTouchController& controller);

  void enter_state() override;
  void exit_state() override;
  void draw_state(double x, double y) override;

 protected:
  void update_buttons() override;
  void reset_buttons() override;
  void draw_buttons() const override;

 private:
  struct Control;
  static const std::array<Control, 9> controls;

  void make_movable(TouchButton& button);
  void drag();
  void resize(int percent);

  TouchLayout layout() const;
  void show(const TouchLayout& layout);

  // What the controls do.
  void exit_with_save();
  void reset_to_default();
  void exit_and_discard_changes();
  void toggle_advanced_buttons();
  void toggle_joystick_lock();
  void copy_preferences();
  void paste_preferences();
  void scale_up() { resize(10); }
  void scale_down() { resize(-10); }

  std::vector<TouchButton> buttons_;  // in the order of `level_buttons`
  TouchButton joystick_movement_;     // marks the place of the locked stick
  std::vector<TouchButton> control_buttons_;
  TouchColorPicker all_buttons_color_picker_;

  TouchButton* dragged_ = nullptr;
  Position drag_point_;                       // where the finger was
  TouchButton* last_holded_button_ = nullptr;

  // As they were when the player came.
  bool last_mobile_advanced_buttons_ = false, last_mobile_joystick_lock_ = false;
};
