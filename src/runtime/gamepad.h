#pragma once

#include <string>
#include <string_view>

#include "runtime/color.h"

// Gamepads in numbered slots. Finding and losing one is a system event with "event_type" ("gamepad discovered",
// "gamepad lost") and "pad_index"; pads that are there at the start are found in the first frame.
namespace gamepad {
inline constexpr int slots = 12;

enum Button : int {
  face1, face2, face3, face4, shoulder_left, shoulder_right, trigger_left, trigger_right,
  select, start, stick_left, stick_right, up, down, left, right,
};
inline constexpr int buttons = 16;

// Pads that say nothing of themselves but this: their buttons come in the order in which they are wired.
inline bool is_generic(std::string_view description) {
  return description == "USB Joystick" || description == "USB Joystick          ";
}
// What a button is on other pads: generic ones count theirs from the top, clockwise.
inline int usual_button(std::string_view description, int button) {
  constexpr Button faces[] = {face4, face2, face1, face3};
  return is_generic(description) && button >= face1 && button <= face4 ? faces[button] : button;
}
inline bool is_playstation(std::string_view description) {
  return description == "PS3 Controller" || description == "PS4 Controller" || description == "PS5 Controller";
}
inline constexpr const char* names[buttons] = {
    "face1",  "face2", "face3",   "face4",   "shoulder_l", "shoulder_r", "trigger_l", "trigger_r",
    "select", "start", "stick_l", "stick_r", "up",         "down",       "left",      "right"};
enum Axis : int { left_x, left_y, right_x, right_y };

bool connected(int slot);
std::string description(int slot);
bool pressed(int slot, int button);
bool held(int slot, int button);  // triggers from half their travel
bool released(int slot, int button);
double axis(int slot, int axis);  // -1 to 1, exactly 0 within the dead zone
void set_dead_zone(int slot, double dead_zone);
int hat(int slot);  // bits: 1 up, 2 right, 4 down, 8 left; 0 where the buttons stand for it
void set_light(int slot, Color color);
}  // namespace gamepad
