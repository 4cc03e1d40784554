#include "core/device_in_hand.h"

namespace {
Device in_hand = Device::keyboard_and_mouse;
}

Device device_in_hand() { return in_hand; }
void take_in_hand(Device device) { in_hand = device; }
