// Where finished sounds go: evened out in loudness and written as OGG files.
#pragma once

#include "kit/manifest.h"
#include "signal.h"

#include <filesystem>
#include <functional>
#include <string>

namespace sound {

// How loud a sound is to the player, in decibels below the loudest possible. Every
// sound is brought to its level by ear's measure, so that a whisper stays a whisper.
enum Level { faint = -34, quiet = -28, plain = -23, strong = -18, loud = -15, screaming = -12 };

class Tape {
 public:
  // Sounds go to the folder "sounds" inside the assets folder. A name that the manifest lacks is refused.
  explicit Tape(const std::filesystem::path& assets);

  // One channel for what plays at a place, two for the interface and music. What has died away
  // at the end is cut off.
  void record(const std::string& name, float level, Signal sound) const;
  void record(const std::string& name, float level, Stereo sound) const;
  // For loops that may start anywhere: they are turned so that they close where they are quietest.
  void record_loop(const std::string& name, float level, Signal sound) const;
  // A piece of music, as loud as all of it is, and not as its loudest blow.
  void record_music(const std::string& name, float level, const Stereo& music) const;
  // Music and silence keep their length to the sample.
  void record_whole(const std::string& name, float level, Signal sound) const;
  void record_whole(const std::string& name, float level, Stereo sound) const;

 private:
  void write(const std::string& name, const std::vector<Signal*>& channels, float level, float now,
             float quality) const;

  std::filesystem::path folder_;
  kit::SoundRows rows_;
};

// The whole main() of a family of sounds. A fault is told on the error output and gives 1.
int make_sounds(int argc, char** argv, const std::function<void(const Tape&)>& record_all);

}  // namespace sound
