// A made sound as the game will hear it.
#pragma once

#include "signal.h"

#include <filesystem>
#include <vector>

namespace sound {

struct Recording {
  int sample_rate = 0;
  std::vector<Signal> channels;

  float seconds() const { return static_cast<float>(channels.front().data.size()) / static_cast<float>(sample_rate); }
};

// Throws std::runtime_error on a file that is no whole OGG sound.
Recording read_recording(const std::filesystem::path& file);

}  // namespace sound
