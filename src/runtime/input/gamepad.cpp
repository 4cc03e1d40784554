/*
 * Keeps the gamepads in fixed slots: machine::input writes to them, the gamepad functions read.
 * Button changes wait for begin_frame, whereas sticks and the hat show their latest value at once.
 * Input for a slot without a connected pad is dropped, and a question about a slot or button out
 * of range gets a quiet answer such as false, 0 or an empty text.
 */
#include "runtime/gamepad.h"

#include <array>
#include <cmath>

#include "runtime/input/devices.h"
#include "runtime/machine.h"
#include "runtime/numbers.h"
#include "runtime/picture/screen.h"

namespace {

constexpr int axes = 4;

struct Stick {
  double value = 0;
  bool ignored = false;  // until it has been in its middle
};

struct Pad {
  bool connected = false;
  std::string description;
  std::array<input_devices::Contact, gamepad::buttons> buttons;
  std::array<Stick, axes> sticks{};
  double dead_zone = 0;
  int hat = 0;

  // The test for 0 matters while the dead zone is 0: no amount is smaller than that, so an ignored
  // stick could never come back. With a dead zone of 0.2, 0.19 is in the middle and 0.2 is not.
  bool is_in_middle(const Stick& stick) const { return stick.value == 0 || std::abs(stick.value) < dead_zone; }
};
std::array<Pad, gamepad::slots> pads;

Pad* pad_in(int slot) { return slot >= 0 && slot < gamepad::slots ? &pads[static_cast<std::size_t>(slot)] : nullptr; }

input_devices::Contact* button_of(int slot, int button) {
  Pad* pad = pad_in(slot);
  return pad && button >= 0 && button < gamepad::buttons ? &pad->buttons[static_cast<std::size_t>(button)] : nullptr;
}

void tell(const char* event, int slot) {
  RecordRef record = Value::record().record_ref();
  (*record)["event_type"] = event;
  (*record)["pad_index"] = slot;
  machine::answer(machine::Answer::Kind::system, std::move(record));
}

}  // namespace

namespace gamepad {

bool connected(int slot) { return pad_in(slot) && pad_in(slot)->connected; }
std::string description(int slot) { return pad_in(slot) ? pad_in(slot)->description : ""; }
bool pressed(int slot, int button) { return button_of(slot, button) && button_of(slot, button)->pressed(); }
bool held(int slot, int button) { return button_of(slot, button) && button_of(slot, button)->held(); }
bool released(int slot, int button) { return button_of(slot, button) && button_of(slot, button)->released(); }

double axis(int slot, int axis) {
  const Pad* pad = pad_in(slot);
  if (!pad || axis < 0 || axis >= axes) return 0;
  const Stick& stick = pad->sticks[static_cast<std::size_t>(axis)];
  // Beyond the dead zone the value is not rescaled: with 0.2, a stick at 0.25 reads 0.25.
  return stick.ignored || pad->is_in_middle(stick) ? 0 : stick.value;
}

void set_dead_zone(int slot, double dead_zone) {
  if (Pad* pad = pad_in(slot)) pad->dead_zone = clamped(dead_zone, 0, 1);
}

int hat(int slot) { return pad_in(slot) ? pad_in(slot)->hat : 0; }
void set_light(int slot, Color color) { screen::light_pad(slot, color); }

}  // namespace gamepad

namespace machine::input {

// Starts the slot afresh, so the dead zone is 0 again until set_dead_zone is called.
void pad_found(int slot, std::string description) {
  Pad* pad = pad_in(slot);
  if (!pad) return;
  *pad = Pad();
  pad->connected = true;
  pad->description = std::move(description);
  tell("gamepad discovered", slot);
}

void pad_lost(int slot) {
  Pad* pad = pad_in(slot);
  // A second loss tells the game nothing.
  if (!pad || !pad->connected) return;
  // Or somebody would walk on for ever.
  for (input_devices::Contact& button : pad->buttons) button.set(false);
  pad->sticks = {};
  pad->hat = 0;
  pad->connected = false;
  pad->description.clear();
  tell("gamepad lost", slot);
}

void pad_button(int slot, int button, bool down) {
  if (gamepad::connected(slot))
    if (input_devices::Contact* contact = button_of(slot, button)) contact->set(down);
}

void pad_axis(int slot, int axis, double value) {
  if (!gamepad::connected(slot) || axis < 0 || axis >= axes) return;
  Stick& stick = pad_in(slot)->sticks[static_cast<std::size_t>(axis)];
  stick.value = clamped(value, -1, 1);
  // Can only end the ignoring, not begin it. With a dead zone of 0.2, an ignored stick going 0.9,
  // 0.5, 0.1, 0.5 reads 0, 0, 0 and then 0.5.
  stick.ignored &= !pad_in(slot)->is_in_middle(stick);
}

void pad_hat(int slot, int bits) {
  if (gamepad::connected(slot)) pad_in(slot)->hat = bits & 15;
}

}  // namespace machine::input

namespace input_devices::pads {

void start() { ::pads = {}; }

void let_go() {
  for (Pad& pad : ::pads) {
    for (Contact& button : pad.buttons) button.let_go();
    for (Stick& stick : pad.sticks) stick.ignored = !pad.is_in_middle(stick);
    // The hat has no mark for being ignored; it reads 0 until the next pad_hat.
    pad.hat = 0;
  }
}

void begin_frame() {
  for (Pad& pad : ::pads)
    for (Contact& button : pad.buttons) button.begin_frame();
}

}  // namespace input_devices::pads
