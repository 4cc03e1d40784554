// One channel of sound and what can be done to it. Operations return the changed
// sound, so that a recipe reads in the order in which it is heard.
#pragma once

#include "curve.h"
#include "random.h"

#include <vector>

namespace sound {

inline constexpr int rate = 32000;

inline int samples(float seconds) { return static_cast<int>(seconds * rate + 0.5f); }

class Signal {
 public:
  Signal() = default;
  explicit Signal(float seconds) : data(static_cast<std::size_t>(samples(seconds))) {}

  std::vector<float> data;

  float seconds() const { return static_cast<float>(data.size()) / rate; }
  float peak() const;

  Signal gain(float factor) &&;
  Signal shape(const Curve& loudness) &&;
  // Falls to a thousandth within the given time, after a rise that is long enough not to click.
  Signal decay(float seconds, float rise = 0.001f) &&;
  Signal fade(float in, float out) &&;
  Signal low(const Curve& edge, float resonance = 0.7f) &&;
  Signal high(const Curve& edge, float resonance = 0.7f) &&;
  Signal band(const Curve& centre, float resonance = 1.f) &&;
  // Bends the wave: a little warms, much breaks.
  Signal drive(float amount) &&;
  // Rougher in time and level, as an old machine would play it.
  Signal crush(int hold, int levels) &&;
  Signal ring(const Curve& pitch) &&;
  Signal tremble(float beats, float depth) &&;
  Signal reversed() &&;
  Signal speed(const Curve& factor) &&;
  Signal echo(float delay, float feedback, int times) &&;
  // The room around the sound; it rings on after the sound has ended.
  Signal room(float seconds, float wet) &&;
  Signal later(float seconds) &&;
  Signal cut(float seconds) &&;
  // The end flows into the start: the last `overlap` seconds are laid over the first.
  Signal looped(float overlap) &&;

  Signal& add(const Signal& other, float at = 0.f, float gain = 1.f);
  // What runs over the end goes on at the start, as in a loop.
  Signal& add_round(const Signal& other, float at, float gain = 1.f);
};

Signal operator+(Signal a, const Signal& b);

struct Stereo {
  Signal left;
  Signal right;

  Stereo() = default;
  explicit Stereo(float seconds) : left(seconds), right(seconds) {}
  explicit Stereo(const Signal& both) : left(both), right(both) {}
  Stereo(Signal left, Signal right) : left(std::move(left)), right(std::move(right)) {}

  // -1 is far left, 1 far right.
  void add(const Signal& sound, float at, float gain, float place);
  void add(const Stereo& sound, float at, float gain);
  void add_round(const Signal& sound, float at, float gain, float place);
};

// A hall for both channels: eight delays that feed one another.
Stereo reverb(const Stereo& dry, float seconds, float darkness, float tail);

}  // namespace sound
