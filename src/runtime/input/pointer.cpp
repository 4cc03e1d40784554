#include "runtime/pointer.h"

#include <algorithm>
#include <array>

#include "runtime/input/devices.h"
#include "runtime/machine.h"
#include "runtime/picture/screen.h"

namespace {

using input_devices::Contact;

constexpr int last_real_button = mouse::side2;

struct Finger {
  Contact contact;
  double x = 0, y = 0;
  bool is_mouse = false;
};

struct Pointers {
  double x = 0, y = 0;  // in GUI units
  bool moved = false, moved_next = false;
  std::array<Contact, mouse::any> buttons;
  std::array<Finger, touch::fingers> fingers;
};
Pointers state;

bool asked(int button, bool (Contact::*question)() const) {
  if (button == mouse::any)
    return std::any_of(state.buttons.begin(), state.buttons.begin() + last_real_button + 1,
                       [question](const Contact& one) { return (one.*question)(); });
  return button > 0 && button < mouse::any && (state.buttons[static_cast<std::size_t>(button)].*question)();
}

const Finger& finger_at(int finger) {
  static const Finger nothing;
  return finger >= 0 && finger < touch::fingers ? state.fingers[static_cast<std::size_t>(finger)] : nothing;
}

}  // namespace

namespace mouse {

double x() { return screen::room_place(state.x, state.y).x; }
double y() { return screen::room_place(state.x, state.y).y; }
double gui_x() { return state.x; }
double gui_y() { return state.y; }
bool moved() { return state.moved; }
bool pressed(int button) { return asked(button, &Contact::pressed); }
bool held(int button) { return asked(button, &Contact::held); }
bool released(int button) { return asked(button, &Contact::released); }

void clear() {
  for (Contact& button : state.buttons) button.clear();
}

void show_system_cursor(bool shown) { screen::show_cursor(shown); }

}  // namespace mouse

namespace touch {
bool pressed(int finger) { return finger_at(finger).contact.pressed(); }
bool held(int finger) { return finger_at(finger).contact.held(); }
bool released(int finger) { return finger_at(finger).contact.released(); }
double gui_x(int finger) { return finger_at(finger).x; }
double gui_y(int finger) { return finger_at(finger).y; }
bool from_mouse(int finger) { return finger_at(finger).is_mouse; }
}  // namespace touch

namespace machine::input {

void mouse_move(double gui_x, double gui_y, bool by_hand) {
  state.x = gui_x;
  state.y = gui_y;
  state.moved_next |= by_hand;
  Finger& first = state.fingers[0];
  if (first.is_mouse && first.contact.down()) {
    first.x = gui_x;
    first.y = gui_y;
  }
}

void mouse_button(int button, bool down) {
  if (button <= 0 || button >= ::mouse::any) return;
  Contact& contact = state.buttons[static_cast<std::size_t>(button)];
  contact.set(down);
  if (button > last_real_button) contact.set(false);  // nothing tells the end of a wheel's step
  if (button != ::mouse::left) return;
  Finger& first = state.fingers[0];
  if (down && !first.contact.down()) first = {first.contact, state.x, state.y, true};
  if (first.is_mouse) first.contact.set(down);
}

void finger(int finger, bool down, double gui_x, double gui_y) {
  if (finger < 0 || finger >= ::touch::fingers) return;
  Finger& one = state.fingers[static_cast<std::size_t>(finger)];
  one.x = gui_x;
  one.y = gui_y;
  one.is_mouse = false;
  one.contact.set(down);
  if (finger > 0) return;
  // Where there is no mouse, a tap does what a click does.
  state.x = gui_x;
  state.y = gui_y;
  state.buttons[::mouse::left].set(down);
}

}  // namespace machine::input

namespace input_devices::pointers {

void start() { state = Pointers(); }

void let_go() {
  for (Contact& button : state.buttons) button.set(false);
  for (Finger& finger : state.fingers) finger.contact.set(false);
}

void begin_frame() {
  state.moved = state.moved_next;
  state.moved_next = false;
  for (Contact& button : state.buttons) button.begin_frame();
  for (Finger& finger : state.fingers) finger.contact.begin_frame();
}

}  // namespace input_devices::pointers
