/*
 * Gives each control at most one finger and runs its hooks for touch, hold and lift. Call
 * begin_frame before the controls' updates: it frees fingers and counts those that are down.
 * Controls updated earlier have the first choice of a new finger.
 */
#include "input/touch_device.h"

void TouchDevice::begin_frame() {
  max_devices = 0;
  for (int finger = 0; finger < touch::fingers; ++finger) {
    if (touch::held(finger)) max_devices = finger + 1;
    // A finger that lifts and lands again between two frames is never seen as up, so a new touch
    // frees it too.
    if (touch::pressed(finger) || !touch::held(finger)) used_devices_.reset(static_cast<std::size_t>(finger));
  }
}

void TouchDevice::update() {
  const auto run = [](const std::function<void()>& hook) {
    if (hook) hook();
  };
  find_place();
  if (!device_on_use()) {
    look_for_finger();
    if (device_on_use()) {
      press();
      run(on_press);
    }
  }
  if (device_on_use() && touch::released(device)) {
    // The hook runs while device still names the finger, so it can ask where it lifted.
    run(on_release);
    reset_device();
  }
  if (device_on_use()) {
    hold();
    run(on_hold);
  }
  run(on_update);
}

void TouchDevice::look_for_finger() {
  for (int finger = 0; finger < max_devices; ++finger) {
    if (!touch::pressed(finger) || used_devices_[static_cast<std::size_t>(finger)]) continue;
    if (touch::from_mouse(finger) && !answers_mouse) continue;
    if (takes(finger)) {
      device = finger;
      used_devices_.set(static_cast<std::size_t>(finger));
      return;
    }
    missed();
  }
}

void TouchDevice::reset_device() { device = no_device; }
