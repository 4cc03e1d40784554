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
    if (seconds > 0) per_second_ = (target_ - gain_) / seconds;
    else gain_ = target_;
  }
  void pass_time(double seconds) {
    if (gain_ == target_) return;
    const double next = gain_ + per_second_ * seconds;
    const bool arrived = per_second_ > 0 ? next >= target_ : next <= target_;
    gain_ = arrived ? target_ : next;
  }
  double gain() const { return gain_; }

 private:
  double gain_, target_, per_second_ = 0;
};
