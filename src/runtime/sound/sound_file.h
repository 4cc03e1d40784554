#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

// An OGG file that is read piece by piece. Every method is harmless on a file that is none.
class SoundFile {
 public:
  explicit SoundFile(const std::string& absolute_path);
  ~SoundFile();
  SoundFile(const SoundFile&) = delete;
  SoundFile& operator=(const SoundFile&) = delete;

  explicit operator bool() const { return file_ != nullptr; }
  int channels() const { return channels_; }  // 1 or 2
  int rate() const { return rate_; }
  double seconds() const { return seconds_; }

  void seek(double seconds);
  // Up to this many samples for each channel; fewer at the end. A broken place is passed over.
  std::vector<std::int16_t> read(std::size_t count);

 private:
  struct Decoder;
  std::unique_ptr<Decoder> file_;
  int channels_ = 0, rate_ = 0;
  double seconds_ = 0;
};
