#pragma once

#include <algorithm>

// A gain on its way to another one.
class Fade {
 public:
  explicit Fade(double gain = 1) : gain_(gain), target_(gain) {}

  // Asking again for where it is going anyway changes nothing, so that callers may ask in every frame.
  void go_to(double gain, double seconds) {
    gain = std::max(gain, 0.0);
    if (seconds > 0 && gain == target_) return;
    target_ = gain;
    left_ = seconds;
    if (!(seconds > 0)) gain_ = target_;
  }
  void pass_time(double seconds) {
    if (gain_ == target_) return;
    // Where the rest is nothing but the rounding of many frames, it has arrived.
    if (left_ - seconds < 1e-6) gain_ = target_;
    else gain_ += (target_ - gain_) * seconds / left_;
    left_ -= seconds;
  }
  double gain() const { return gain_; }

 private:
  double gain_, target_, left_ = 0;
};
