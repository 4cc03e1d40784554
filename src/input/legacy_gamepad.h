#pragma once

#include <vector>

#include "core/input_gamepad.h"
#include "core/screens.h"
#include "core/the_only.h"
#include "runtime/value.h"

class CombatSystemObject;

// Whether the fourth button deletes the highlighted file. In the list of maps the Delete key alone does.
bool lists_what_pads_delete();

// What a pad does in the legacy core. Of all connected pads the newest is the one that counts.
//
// In a level its hooks are the fight, the talk and the map; whatever else is in front hears them as presses.
class LegacyGamepad : public InputGamepad, public TheOnly<LegacyGamepad> {
 public:
  void update() override;
  void async_system(const Record& event);  // a pad was found or lost

  std::vector<int> connected_gamepads;  // slots, the newest last

  void on_left_stick_axis(double across, double down) override;
  void on_left_stick_axis_up_pressed() override;
  void on_left_stick_axis_down_pressed() override;
  void on_left_stick_axis_left_pressed() override;
  void on_left_stick_axis_right_pressed() override;
  void on_left_stick_axis_left_held() override;
  void on_left_stick_axis_right_held() override;
  void on_left_stick_pressed() override;
  void on_right_stick_axis(double across, double down) override;
  void on_right_stick_pressed() override;

  void on_right_trigger_pressed() override;
  void on_right_trigger_released() override;
  void on_left_trigger_pressed() override;
  void on_left_trigger_released() override;
  void on_right_shift_pressed() override;
  void on_left_shift_pressed() override;
  void on_left_shift_released() override;

  void on_dpad_up_pressed() override;
  void on_dpad_down_pressed() override;
  void on_dpad_left_pressed() override;
  void on_dpad_right_pressed() override;
  void on_dpad_up_held() override;
  void on_dpad_down_held() override;
  void on_dpad_left_held() override;
  void on_dpad_right_held() override;
  void on_hat_up_pressed() override { on_dpad_up_pressed(); }
  void on_hat_down_pressed() override { on_dpad_down_pressed(); }
  void on_hat_left_pressed() override { on_dpad_left_pressed(); }
  void on_hat_right_pressed() override { on_dpad_right_pressed(); }
  void on_hat_up_held() override { on_dpad_up_held(); }
  void on_hat_down_held() override { on_dpad_down_held(); }
  void on_hat_left_held() override { on_dpad_left_held(); }
  void on_hat_right_held() override { on_dpad_right_held(); }

  void on_face1_pressed() override;  // use and confirm
  void on_face1_released() override;
  void on_face2_pressed() override;  // back; the flashlight, or away with the map
  void on_face3_pressed() override;  // sorcery, and sacrifices on the map
  void on_face4_pressed() override;  // the map, and deleting in lists
  void on_any_face_pressed() override;
  void on_select_pressed() override;  // help
  void on_start_pressed() override;
  void on_any_button_pressed() override;

  void led_update() override;

 private:
  void press_cross(Press press, void (CombatSystemObject::*select)());
  void set_gamepad_id(int slot);
  void reset_gamepad_id(int slot);
};
