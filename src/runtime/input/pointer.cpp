/*
 * Keeps mouse and fingers together and lets each stand in for the other: the left button acts as
 * finger 0, and the finger that went down last moves the pointer and presses the left button.
 * Positions change as soon as they are told, while presses and the moved flag wait for
 * begin_frame. Places are kept in GUI units; room places are worked out when asked for.
 */
#include "runtime/pointer.h"

#include <algorithm>
#include <array>
#include <utility>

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
  int clicking = 0;  // the finger that went down last
};
Pointers pointers_now;

// mouse::any stops at the last real button, so a step of the wheel is no press of any button.
bool button_is(int button, bool (Contact::*question)() const) {
  if (button == mouse::any)
    return std::any_of(pointers_now.buttons.begin(), pointers_now.buttons.begin() + last_real_button + 1,
                       [question](const Contact& one) { return (one.*question)(); });
  return button > 0 && button < mouse::any && (pointers_now.buttons[static_cast<std::size_t>(button)].*question)();
}

// A finger out of range gets one that is never touched, so callers read false and 0 without checks
// of their own.
const Finger& finger_at(int finger) {
  static const Finger nothing;
  return finger >= 0 && finger < touch::fingers ? pointers_now.fingers[static_cast<std::size_t>(finger)] : nothing;
}

}  // namespace

namespace mouse {

double x() { return screen::room_place(pointers_now.x, pointers_now.y).x; }
double y() { return screen::room_place(pointers_now.x, pointers_now.y).y; }
double gui_x() { return pointers_now.x; }
double gui_y() { return pointers_now.y; }
bool moved() { return pointers_now.moved; }
bool pressed(int button) { return button_is(button, &Contact::pressed); }
bool held(int button) { return button_is(button, &Contact::held); }
bool released(int button) { return button_is(button, &Contact::released); }

void clear() {
  for (Contact& button : pointers_now.buttons) button.clear();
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
  pointers_now.x = gui_x;
  pointers_now.y = gui_y;
  // Gathers over the frame, so a later move that is not by hand doesn't wipe out an earlier one
  // that was.
  pointers_now.moved_next |= by_hand;
  Finger& first = pointers_now.fingers[0];
  if (first.is_mouse && first.contact.down()) {
    first.x = gui_x;
    first.y = gui_y;
  }
}

void mouse_button(int button, bool down) {
  if (button <= 0 || button >= ::mouse::any) return;
  Contact& contact = pointers_now.buttons[static_cast<std::size_t>(button)];
  contact.set(down);
  // Down and up at once still show: the next frame sees the step as pressed, held and released,
  // the one after sees nothing.
  if (button > last_real_button) contact.set(false);  // nothing tells the end of a wheel's step
  if (button != ::mouse::left) return;
  Finger& first = pointers_now.fingers[0];
  // A real finger 0 that is already down is not taken over. The contact is carried along because
  // it may hold changes that the next frame has yet to see.
  if (down && !first.contact.down()) first = {first.contact, pointers_now.x, pointers_now.y, true};
  if (first.is_mouse) first.contact.set(down);
}

void finger(int finger, bool down, double gui_x, double gui_y) {
  if (finger < 0 || finger >= ::touch::fingers) return;
  Finger& one = pointers_now.fingers[static_cast<std::size_t>(finger)];
  Contact& click = pointers_now.buttons[::mouse::left];
  // With finger 0 resting, a tap of finger 1 lets the left button go here and presses it again
  // below, so the next frame sees a new click. Lifting finger 0 afterwards leaves the button
  // alone, as finger 1 is now the clicking one.
  if (down && !one.contact.down()) {
    const Finger& before = finger_at(std::exchange(pointers_now.clicking, finger));
    if (before.contact.down()) click.set(false);  // it rests, and keeps nobody from clicking
  }
  one.x = gui_x;
  one.y = gui_y;
  // From here on the mouse no longer drags this finger along.
  one.is_mouse = false;
  one.contact.set(down);
  if (finger != pointers_now.clicking) return;
  // Where there is no mouse, a tap does what a click does.
  pointers_now.x = gui_x;
  // mouse::moved stays as it was: a finger shifts the pointer without counting as a move by hand.
  pointers_now.y = gui_y;
  click.set(down);
}

}  // namespace machine::input

namespace input_devices::pointers {

void start() { pointers_now = Pointers(); }

void let_go() {
  for (Contact& button : pointers_now.buttons) button.let_go();
  for (Finger& finger : pointers_now.fingers) finger.contact.let_go();
}

void begin_frame() {
  pointers_now.moved = pointers_now.moved_next;
  pointers_now.moved_next = false;
  for (Contact& button : pointers_now.buttons) button.begin_frame();
  for (Finger& finger : pointers_now.fingers) finger.contact.begin_frame();
}

}  // namespace input_devices::pointers
