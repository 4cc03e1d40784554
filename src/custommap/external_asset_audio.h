#pragma once

#include <string>
#include <string_view>

#include "runtime/sound.h"

class Instance;

// One sound that a map entity plays by name.
class ExternalAssetAudio {
 public:
  explicit ExternalAssetAudio(const Instance& owner) : owner_(owner) {}
  ExternalAssetAudio(const ExternalAssetAudio&) = delete;

  struct How {
    bool loop = false;
    int kind = 0;             // 1 music, 2 voice, 0 anything else
    bool on_emitter = false;  // from the owner's place
    double fade_in = 0;       // milliseconds
  };
  // Answers the name that is in force: a missing sound is reported and turns into silence. "" plays nothing.
  std::string play_precache(const std::string& name, std::string_view assets_folder, const How& how);
  void stop(double fade_out = 0);
  void clear();  // with the owner

  PlayingSound audio_instance;  // what it played last

 private:
  Sound cache(const std::string& name);

  const Instance& owner_;
  std::string name_;  // in force
  Sound index_;
};
