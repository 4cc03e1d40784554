// Chance as the ear needs it.
#pragma once

#include "kit/dice.h"

namespace sound {

class Random : public kit::Dice {
 public:
  using Dice::Dice;

  float unit() { return static_cast<float>(Dice::unit()); }
  float between(float low, float high) { return low + (high - low) * unit(); }
  // Even in octaves, as pitches and times are heard.
  float scaled(float low, float high) { return low * std::pow(high / low, unit()); }
  float swing() { return static_cast<float>(static_cast<std::int64_t>(next()) >> 40) * (1.f / 8388608.f); }
  bool chance(float share) { return unit() < share; }
};

}  // namespace sound
