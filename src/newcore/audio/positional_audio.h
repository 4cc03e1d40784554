#pragma once

#include <vector>

#include "runtime/sound.h"
#include "runtime/value.h"

// Sounds of which one is played, each as likely. One that is missing is silent.
using SoundChoice = std::vector<Sound>;
SoundChoice sounds_of(const Value& sound_or_list);

struct PitchRange {
  double low = 1, high = 1;
};

// A place from which sounds come. They stay where they began; only later ones begin where it has moved to.
class PositionalAudio {
 public:
  PositionalAudio(double x, double y, double z = 0) : emitter_info{x, y, z} {}

  void set_position(double x, double y, double z = 0);
  void set_falloff(double reference_distance, double largest_distance, double factor);
  PlayingSound play_sound(const SoundChoice& sounds, double priority, bool loop, PitchRange pitch, double gain) const;

  struct {
    double x = 0, y = 0, z = 0;
    double falloff_ref_dist = 128, falloff_max_dist = 400, falloff_factor = 1;
  } emitter_info;
};

// Follows the emitter. Without one it comes from nowhere.
PlayingSound audio_play_random_sound(const SoundChoice& sounds, bool loop, PitchRange pitch, double gain,
                                     Emitter emitter = {});
