/*
 * Passes start, the turn of a frame and letting go on to keys, pointers and pads, and holds back
 * the player's leaving like a press: noted when told, shown for the next frame.
 */
#include "runtime/input/devices.h"

#include "runtime/machine.h"
#include "runtime/window.h"

namespace {
bool left_since_last_frame = false, left = false;
}

namespace input_devices {

void start() {
  left_since_last_frame = left = false;
  keys::start();
  pointers::start();
  pads::start();
}

void begin_frame() {
  left = left_since_last_frame;
  left_since_last_frame = false;
  keys::begin_frame();
  pointers::begin_frame();
  pads::begin_frame();
}

void let_go() {
  left_since_last_frame = false;
  keys::let_go();
  pointers::let_go();
  pads::let_go();
}

}  // namespace input_devices

void machine::input::player_left() { left_since_last_frame = true; }
bool window::left_by_player() { return left; }
