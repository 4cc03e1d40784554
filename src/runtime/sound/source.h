#pragma once

#include <AL/al.h>

#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "runtime/sound/heard.h"
#include "runtime/sound/sound_file.h"

// Short sounds that were heard before, ready in the device's memory.
class SampleShelf {
 public:
  ~SampleShelf();
  // 0 when the file can't be read. A sound that comes from a place is mixed down to one channel.
  ALuint sample(const std::string& file, bool one_channel);

 private:
  std::unordered_map<std::string, ALuint> samples_;
};

// One sound on the device. Short ones are played from memory, the others from the file as they go on.
class Source {
 public:
  Source(const Heard& heard, SampleShelf& shelf);
  ~Source();
  Source(const Source&) = delete;
  Source& operator=(const Source&) = delete;

  void follow(const Heard& heard);
  void feed();  // reads on; wants to be called several times a second
  bool silent() const;

 private:
  void start_at(double seconds);
  void queue(ALuint buffer);
  ALint state() const;

  static constexpr int buffer_count = 5;
  ALuint source_ = 0;
  ALuint sample_ = 0;                // where it is played from memory
  std::unique_ptr<SoundFile> file_;  // where it isn't
  ALuint buffers_[buffer_count] = {};
  std::vector<ALuint> spare_;  // of the buffers, those that wait to be filled
  bool loop_, one_channel_, at_end_ = false, paused_ = false;
  int jumps_;
};
