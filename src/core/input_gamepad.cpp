#include "core/input_gamepad.h"

#include <algorithm>

#include "core/preferences.h"
#include "runtime/keyboard.h"
#include "runtime/numbers.h"
#include "runtime/pointer.h"

// One frame of a pad.
struct InputGamepad::Reading {
  std::bitset<gamepad::buttons> pressed, held, released;
  std::array<double, 4> axes{};
  int hat = 0;
};

#define HOOK(name) &InputGamepad::name

const std::array<InputGamepad::Stick, 2> InputGamepad::sticks = {{
    {gamepad::left_x, gamepad::left_y, HOOK(on_left_stick_axis), HOOK(on_left_stick_axis_right_pressed),
     HOOK(on_left_stick_axis_left_pressed), HOOK(on_left_stick_axis_down_pressed), HOOK(on_left_stick_axis_up_pressed),
     HOOK(on_left_stick_axis_right_held), HOOK(on_left_stick_axis_left_held), HOOK(on_left_stick_axis_down_held),
     HOOK(on_left_stick_axis_up_held)},
    {gamepad::right_x, gamepad::right_y, HOOK(on_right_stick_axis), HOOK(on_right_stick_axis_right_pressed),
     HOOK(on_right_stick_axis_left_pressed), HOOK(on_right_stick_axis_down_pressed),
     HOOK(on_right_stick_axis_up_pressed), HOOK(on_right_stick_axis_right), HOOK(on_right_stick_axis_left),
     HOOK(on_right_stick_axis_down), HOOK(on_right_stick_axis_up)},
}};

const std::array<InputGamepad::Button, 10> InputGamepad::buttons_before_hat = {{
    {gamepad::stick_left, HOOK(on_left_stick_pressed), HOOK(on_left_stick_released)},
    {gamepad::stick_right, HOOK(on_right_stick_pressed), HOOK(on_right_stick_released)},
    {gamepad::trigger_right, HOOK(on_right_trigger_pressed), HOOK(on_right_trigger_released)},
    {gamepad::trigger_left, HOOK(on_left_trigger_pressed), HOOK(on_left_trigger_released)},
    {gamepad::shoulder_right, HOOK(on_right_shift_pressed), HOOK(on_right_shift_released)},
    {gamepad::shoulder_left, HOOK(on_left_shift_pressed), HOOK(on_left_shift_released)},
    {gamepad::up, HOOK(on_dpad_up_pressed), HOOK(on_dpad_up_released), HOOK(on_dpad_up_held)},
    {gamepad::down, HOOK(on_dpad_down_pressed), HOOK(on_dpad_down_released), HOOK(on_dpad_down_held)},
    {gamepad::left, HOOK(on_dpad_left_pressed), HOOK(on_dpad_left_released), HOOK(on_dpad_left_held)},
    {gamepad::right, HOOK(on_dpad_right_pressed), HOOK(on_dpad_right_released), HOOK(on_dpad_right_held)},
}};
const std::array<InputGamepad::Button, 2> InputGamepad::buttons_after_faces = {{
    {gamepad::select, HOOK(on_select_pressed), HOOK(on_select_released)},
    {gamepad::start, HOOK(on_start_pressed), HOOK(on_start_released)},
}};

const std::array<InputGamepad::HatDirection, 8> InputGamepad::hat_directions = {{
    {1, HOOK(on_hat_up_pressed), HOOK(on_hat_up_released), HOOK(on_hat_up_held)},
    {2, HOOK(on_hat_right_pressed), HOOK(on_hat_right_released), HOOK(on_hat_right_held)},
    {3, HOOK(on_hat_up_right_pressed), HOOK(on_hat_up_right_released), HOOK(on_hat_up_right_held)},
    {8, HOOK(on_hat_left_pressed), HOOK(on_hat_left_released), HOOK(on_hat_left_held)},
    {6, HOOK(on_hat_down_right_pressed), HOOK(on_hat_down_right_released), HOOK(on_hat_down_right_held)},
    {4, HOOK(on_hat_down_pressed), HOOK(on_hat_down_released), HOOK(on_hat_down_held)},
    {9, HOOK(on_hat_up_left_pressed), HOOK(on_hat_up_left_released), HOOK(on_hat_up_left_held)},
    {12, HOOK(on_hat_down_left_pressed), HOOK(on_hat_down_left_released), HOOK(on_hat_down_left_held)},
}};

namespace {

bool something_else_is_used() {
  for (int finger = 0; finger < touch::fingers; ++finger)
    if (touch::held(finger)) return true;
  return keyboard::held(key::any) || mouse::held(mouse::any);
}

}  // namespace

void InputGamepad::update() {
  if (gamepad_id == no_gamepad) return;
  if (!gamepad_on_use) {
    if (gamepad_check_input(gamepad_id) < 0) return let_go();
    gamepad_on_use = true;
  } else if (something_else_is_used()) {
    gamepad_on_use = false;
  }
  get_input();
  led_update();
}

int InputGamepad::gamepad_check_input(int slot) {
  for (int button = 0; button < gamepad::buttons; ++button)
    if (gamepad::held(slot, button)) return first_pad_code + button;
  for (int axis = gamepad::left_x; axis <= gamepad::right_y; ++axis)
    if (gamepad::axis(slot, axis) != 0) return first_pad_code + gamepad::buttons + axis;
  return -1;
}

void InputGamepad::get_input() {
  Reading reading;
  for (int button = 0; button < gamepad::buttons; ++button) {
    const std::size_t place = static_cast<std::size_t>(button);
    reading.pressed[place] = gamepad::pressed(gamepad_id, button);
    reading.held[place] = gamepad::held(gamepad_id, button);
    reading.released[place] = gamepad::released(gamepad_id, button);
  }
  for (int axis = gamepad::left_x; axis <= gamepad::right_y; ++axis)
    reading.axes[static_cast<std::size_t>(axis)] = gamepad::axis(gamepad_id, axis);
  reading.hat = gamepad::hat(gamepad_id);
  dispatch(reading);
}

void InputGamepad::let_go() {
  if (down_.any() || left_stick_left_centre_ || right_stick_left_centre_ || hat_ != 0)
    dispatch({.released = down_});
}

void InputGamepad::dispatch(const Reading& reading) {
  any_pressed_ = any_released_ = false;
  dispatch_stick(sticks[0], reading, left_stick_on_use, left_stick_left_centre_);
  dispatch_stick(sticks[1], reading, right_stick_on_use, right_stick_left_centre_);
  for (const Button& button : buttons_before_hat) dispatch_button(button, reading);
  dispatch_hat(reading.hat);
  dispatch_faces(reading);
  for (const Button& button : buttons_after_faces) dispatch_button(button, reading);
  down_ = (down_ | reading.pressed) & ~reading.released;
  if (any_pressed_) on_any_button_pressed();
  if (any_released_) on_any_button_released();
}

void InputGamepad::press(Hook hook) {
  (this->*hook)();
  any_pressed_ = true;
}
void InputGamepad::release(Hook hook) {
  (this->*hook)();
  any_released_ = true;
}

void InputGamepad::dispatch_stick(const Stick& stick, const Reading& reading, bool& on_use, bool& left_centre) {
  const double across = reading.axes[static_cast<std::size_t>(stick.across)];
  const double down = reading.axes[static_cast<std::size_t>(stick.down)];
  on_use = across != 0 || down != 0;
  if (on_use) {
    (this->*stick.moved)(across, down);
    // Only on its way out of the centre, whatever it does until it is back.
    if (!left_centre) {
      if (across != 0) press(across > 0 ? stick.right_pressed : stick.left_pressed);
      if (down != 0) press(down > 0 ? stick.down_pressed : stick.up_pressed);
    }
    if (across != 0) (this->*(across > 0 ? stick.right_held : stick.left_held))();
    if (down != 0) (this->*(down > 0 ? stick.down_held : stick.up_held))();
  } else if (left_centre) {
    any_released_ = true;
  }
  left_centre = on_use;
}

void InputGamepad::dispatch_button(const Button& button, const Reading& reading) {
  const std::size_t place = static_cast<std::size_t>(button.button);
  if (reading.pressed[place]) press(button.pressed);
  if (reading.held[place] && button.held) (this->*button.held)();
  if (reading.released[place]) release(button.released);
}

void InputGamepad::dispatch_hat(int value) {
  const int before = hat_;
  hat_ = value;
  if (value != before) {
    any_released_ |= before > 0;
    any_pressed_ |= value > 0;
  }
  for (const HatDirection& direction : hat_directions) {
    if (value == direction.value) {
      if (before != value) (this->*direction.pressed)();
      (this->*direction.held)();
    } else if (before == direction.value) {
      (this->*direction.released)();
    }
  }
}

void InputGamepad::dispatch_faces(const Reading& reading) {
  struct Face {
    Hook pressed, released;
  };
  static constexpr Face faces[] = {{HOOK(on_face1_pressed), HOOK(on_face1_released)},
                                   {HOOK(on_face2_pressed), HOOK(on_face2_released)},
                                   {HOOK(on_face3_pressed), HOOK(on_face3_released)},
                                   {HOOK(on_face4_pressed), HOOK(on_face4_released)}};
  for (std::size_t button = gamepad::face1; button <= gamepad::face4; ++button) {
    const Face& face = faces[gamepad::usual_button(gamepad_description, int(button))];
    if (reading.pressed[button]) {
      press(face.pressed);
      on_any_face_pressed();
    }
    if (reading.released[button]) {
      release(face.released);
      on_any_face_released();
    }
  }
}

void InputGamepad::set_dead_zone(double dead_zone) {
  gamepad_dead_zone = clamped(dead_zone, 0, 1);
  if (gamepad_id != no_gamepad) gamepad::set_dead_zone(gamepad_id, gamepad_dead_zone);
}

int InputGamepad::chosen_type() { return std::clamp(global::config_gamepad_type, 0, 4); }

bool InputGamepad::is_playstation() const { return gamepad::is_playstation(gamepad_description); }
bool InputGamepad::is_generic() const { return gamepad::is_generic(gamepad_description); }
bool InputGamepad::is_xbox() const { return !is_playstation() && !is_generic(); }
