#pragma once

#include <bitset>
#include <functional>

#include "runtime/pointer.h"

// A control on the screen that one finger works at a time. The mouse works only those that are there for everybody.
// Owners give the hooks a meaning, update each control that they show once a frame, and let go of those that they hide.
class TouchDevice {
 public:
  virtual ~TouchDevice() = default;

  // Before any control is updated: looks which fingers are there.
  static void begin_frame();
  static inline int max_devices = 4;  // the highest finger that is down, plus one

  std::function<void()> on_press, on_hold, on_release, on_update;
  bool answers_mouse = false;

  void update();
  virtual void reset_device();  // lets go of the finger without the release hook
  bool device_on_use() const { return device != no_device; }

  static constexpr int no_device = -1;
  int device = no_device;  // its finger

 protected:
  virtual void find_place() {}
  virtual bool takes(int finger) const = 0;  // one that has just touched down
  virtual void missed() {}                   // it took none of those that touched down elsewhere
  virtual void press() {}
  virtual void hold() {}

 private:
  void look_for_finger();

  // A finger belongs to the control that took it until it lifts, even if that let it go.
  static inline std::bitset<touch::fingers> used_devices_;
};
