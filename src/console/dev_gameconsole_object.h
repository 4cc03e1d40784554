#pragma once

#include <string>

#include "runtime/instances.h"

// The developer console. It is open while one exists.
class DevGameconsoleObject : public Instance {
  OBJECT(DevGameconsoleObject, "obj_dev_gameconsole", Instance)
  VARIABLE(std::string, name, "")  // the line to be carried out

  // How long the keys that move the caret are held; from `hold_actions_time` on it goes on moving.
  VARIABLE_NOT_SAVED(double, left_holded_time, 0)
  VARIABLE_NOT_SAVED(double, right_holded_time, 0)
  VARIABLE_NOT_SAVED(double, hold_actions_time, 20)

  // What keys, pads and touch buttons do; Enter and Escape take effect in the next frame.
  void press_enter() {}
  void press_escape() {}
  void previous_command() {}
  void next_command() {}
  void copy() {}
  void paste() {}

  void step() override;
};
