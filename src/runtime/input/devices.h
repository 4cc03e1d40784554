#pragma once

// The state of all devices, as the frame sees it.
namespace input_devices {

void start();        // nothing pressed, nothing connected
void begin_frame();  // what machine::input was told since the last call becomes this frame's
// As a box closes, whose presses are nobody else's.
void let_go();

// One key, button or finger. Whatever happened between two frames shows in the next one, however short it was,
// and for exactly one frame.
class Contact {
 public:
  void set(bool down) {
    if (down && !down_) {
      pressed_next_ = true;
      ignored_ = false;
    }
    if (!down && down_ && !ignored_) released_next_ = true;
    down_ = down;
  }
  void begin_frame() {
    pressed_ = pressed_next_;
    released_ = released_next_;
    held_ = pressed_ || (down_ && !ignored_);
    pressed_next_ = released_next_ = false;
  }
  // The next frame sees it let go, if this one saw it held; then it is as after clear().
  void let_go() {
    released_next_ = held_ && !released_;
    pressed_next_ = false;
    ignored_ = down_;
  }
  // As if it were up, until it is pressed anew.
  void clear() {
    pressed_ = held_ = released_ = pressed_next_ = released_next_ = false;
    ignored_ = down_;
  }

  bool down() const { return down_; }
  bool pressed() const { return pressed_; }
  bool held() const { return held_; }
  bool released() const { return released_; }

 private:
  bool down_ = false, ignored_ = false, pressed_next_ = false, released_next_ = false;
  bool pressed_ = false, held_ = false, released_ = false;
};

namespace keys {
void start();
void begin_frame();
void let_go();
}  // namespace keys
namespace pointers {
void start();
void begin_frame();
void let_go();
}  // namespace pointers
namespace pads {
void start();
void begin_frame();
void let_go();
}  // namespace pads

}  // namespace input_devices
