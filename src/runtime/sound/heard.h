#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

// What the game wants to be heard at the end of a frame. The loudspeaker follows it as well as the device can.
struct Heard {
  std::uint32_t playing = 0;
  std::shared_ptr<const std::string> file;
  bool shipped = true;  // the file stays as it is, so that it may be kept in memory
  double position = 0;  // seconds into it; the device keeps its own count until the game jumps
  int jumps = 0;
  bool loop = false, paused = false;
  float gain = 1, pitch = 1;
  // Seen from the listener: to the right and to the front. Without a place it comes from everywhere.
  bool placed = false;
  float right = 0, front = 0;
};

struct Soundscape {
  std::vector<Heard> heard;
  std::vector<std::uint32_t> ended;  // came to their own end: their last moment may ring out
};
