#pragma once

#include <array>
#include <bitset>
#include <string>

#include "core/hands_now.h"
#include "runtime/gamepad.h"

// A pad and what its buttons are called: its state turns into calls of hooks, which do nothing here. Those who give
// them a meaning override them. Anybody may call a hook: touch buttons act as pad buttons that way.
//
// A press calls `…_pressed` once, then `…_held` in every frame, the first one too, and its end calls `…_released`.
class InputGamepad {
 public:
  virtual ~InputGamepad() = default;

#define PRESSED_RELEASED(hook) \
  virtual void hook##_pressed() {} \
  virtual void hook##_released() {}
#define PRESSED_HELD_RELEASED(hook) \
  PRESSED_RELEASED(hook)             \
  virtual void hook##_held() {}
#define PRESSED_HELD(hook)         \
  virtual void hook##_pressed() {} \
  virtual void hook##_held() {}

  virtual void on_left_stick_axis(double /*across*/, double /*down*/) {}
  PRESSED_HELD(on_left_stick_axis_up)
  PRESSED_HELD(on_left_stick_axis_down)
  PRESSED_HELD(on_left_stick_axis_left)
  PRESSED_HELD(on_left_stick_axis_right)
  PRESSED_RELEASED(on_left_stick)  // its click

  virtual void on_right_stick_axis(double /*across*/, double /*down*/) {}
  virtual void on_right_stick_axis_up_pressed() {}
  virtual void on_right_stick_axis_down_pressed() {}
  virtual void on_right_stick_axis_left_pressed() {}
  virtual void on_right_stick_axis_right_pressed() {}
  virtual void on_right_stick_axis_up() {}  // held
  virtual void on_right_stick_axis_down() {}
  virtual void on_right_stick_axis_left() {}
  virtual void on_right_stick_axis_right() {}
  PRESSED_RELEASED(on_right_stick)

  PRESSED_RELEASED(on_right_trigger)
  PRESSED_RELEASED(on_left_trigger)
  PRESSED_RELEASED(on_right_shift)  // the shoulder buttons
  PRESSED_RELEASED(on_left_shift)

  PRESSED_HELD_RELEASED(on_dpad_up)
  PRESSED_HELD_RELEASED(on_dpad_down)
  PRESSED_HELD_RELEASED(on_dpad_left)
  PRESSED_HELD_RELEASED(on_dpad_right)

  // The cross of pads that have no buttons for it: eight directions, each for itself.
  PRESSED_HELD_RELEASED(on_hat_up)
  PRESSED_HELD_RELEASED(on_hat_right)
  PRESSED_HELD_RELEASED(on_hat_up_right)
  PRESSED_HELD_RELEASED(on_hat_left)
  PRESSED_HELD_RELEASED(on_hat_down_right)
  PRESSED_HELD_RELEASED(on_hat_down)
  PRESSED_HELD_RELEASED(on_hat_up_left)
  PRESSED_HELD_RELEASED(on_hat_down_left)

  PRESSED_RELEASED(on_face1)  // bottom, right, left, top
  PRESSED_RELEASED(on_face2)
  PRESSED_RELEASED(on_face3)
  PRESSED_RELEASED(on_face4)
  PRESSED_RELEASED(on_any_face)
  PRESSED_RELEASED(on_select)
  PRESSED_RELEASED(on_start)
  PRESSED_RELEASED(on_any_button)  // once a frame, after all others

#undef PRESSED_RELEASED
#undef PRESSED_HELD_RELEASED
#undef PRESSED_HELD

  virtual void led_update() {}  // the light bar, after every reading

  // The pad takes over from keyboard and mouse with any input of its own, and gives way to theirs.
  virtual void update();
  void get_input();

  // The first button that is held or axis that is off its centre, by its code, in the order of gamepad.h; -1 for none.
  static int gamepad_check_input(int slot);

  void set_dead_zone(double dead_zone);

  bool is_gamepad_on_use() const { return gamepad_on_use; }
  bool is_left_stick_on_use() const { return left_stick_on_use; }
  bool is_right_stick_on_use() const { return right_stick_on_use; }

  // What the pad is, and whose pictures hints show: the player may choose.
  bool is_playstation() const;
  bool is_xbox() const;
  bool is_generic() const;
  bool is_unified() const { return false; }  // every unknown pad counts as Xbox
  bool is_playstation_forced() const { return chosen_type() ? chosen_type() == 1 : is_playstation(); }
  bool is_xbox_forced() const { return chosen_type() ? chosen_type() == 2 : is_xbox(); }
  bool is_generic_forced() const { return chosen_type() ? chosen_type() == 3 : is_generic(); }
  bool is_unified_forced() const { return chosen_type() ? chosen_type() == 4 : is_unified(); }

  template <class T>
  T for_this_pad(T playstation, T xbox, T generic, T unified) const {
    return is_unified_forced() ? unified : is_generic_forced() ? generic : is_xbox_forced() ? xbox : playstation;
  }

  static constexpr int no_gamepad = no_pad;
  int gamepad_id = no_gamepad;  // its slot
  std::string gamepad_description;
  double gamepad_dead_zone = 0.25;
  bool gamepad_on_use = false;
  bool left_stick_on_use = false, right_stick_on_use = false;  // off the centre in this frame

 protected:
  // Whatever is held is released, and the sticks return: the pad went, or somebody else took over.
  void let_go();

 private:
  static int chosen_type();  // 0 by what the pad says of itself, 1 PlayStation, 2 Xbox, 3 generic, 4 unified

  using Hook = void (InputGamepad::*)();
  struct Button {
    gamepad::Button button;
    Hook pressed, released, held = nullptr;
  };
  struct Stick {
    gamepad::Axis across, down;
    void (InputGamepad::*moved)(double across, double down);
    Hook right_pressed, left_pressed, down_pressed, up_pressed;
    Hook right_held, left_held, down_held, up_held;
  };
  struct HatDirection {
    int value;
    Hook pressed, released, held;
  };
  static const std::array<Button, 10> buttons_before_hat;
  static const std::array<Button, 2> buttons_after_faces;
  static const std::array<Stick, 2> sticks;
  static const std::array<HatDirection, 8> hat_directions;

  struct Reading;
  void dispatch(const Reading& reading);
  void dispatch_stick(const Stick& stick, const Reading& reading, bool& on_use, bool& left_centre);
  void dispatch_button(const Button& button, const Reading& reading);
  void dispatch_hat(int value);
  void dispatch_faces(const Reading& reading);
  void press(Hook hook);
  void release(Hook hook);

  std::bitset<gamepad::buttons> down_;  // pressed, and not yet released
  bool left_stick_left_centre_ = false, right_stick_left_centre_ = false;
  int hat_ = 0;
  bool any_pressed_ = false, any_released_ = false;  // in this frame
};
