#include "runtime/sound/sound_file.h"

#include <vorbis/vorbisfile.h>

#include <algorithm>
#include <cmath>

struct SoundFile::Decoder {
  OggVorbis_File vorbis{};
  ~Decoder() { ov_clear(&vorbis); }
};

SoundFile::SoundFile(const std::string& absolute_path) {
  auto decoder = std::make_unique<Decoder>();
  if (absolute_path.empty() || ov_fopen(absolute_path.c_str(), &decoder->vorbis) != 0) return;
  const vorbis_info* info = ov_info(&decoder->vorbis, -1);
  const double seconds = ov_time_total(&decoder->vorbis, -1);
  if (!info || info->channels < 1 || info->channels > 2 || info->rate < 4000 || info->rate > 192000) return;
  if (!(seconds > 0) || !std::isfinite(seconds)) return;
  channels_ = info->channels;
  rate_ = static_cast<int>(info->rate);
  seconds_ = seconds;
  file_ = std::move(decoder);
}

SoundFile::~SoundFile() = default;

void SoundFile::seek(double seconds) {
  if (file_ && ov_time_seek(&file_->vorbis, std::clamp(seconds, 0.0, seconds_)) != 0) file_.reset();
}

std::vector<std::int16_t> SoundFile::read(std::size_t count) {
  std::vector<std::int16_t> samples;
  if (!file_) return samples;
  bool broken = false;
  const std::size_t wanted = count * static_cast<std::size_t>(channels_);
  samples.resize(wanted);
  std::size_t length = 0;
  while (length < wanted) {
    int part = 0;
    const long bytes = ov_read(&file_->vorbis, reinterpret_cast<char*>(samples.data() + length),
                               static_cast<int>(std::min<std::size_t>((wanted - length) * 2, 1 << 16)), 0, 2, 1, &part);
    if (bytes == OV_HOLE) continue;
    if (bytes < 0) broken = true;
    if (bytes <= 0) break;
    // A file may be chained from parts; one that counts its channels differently would be heard as noise.
    const vorbis_info* info = ov_info(&file_->vorbis, -1);
    if (!info || info->channels != channels_ || info->rate != rate_) break;
    length += static_cast<std::size_t>(bytes) / 2;
  }
  samples.resize(length);
  // After a failure the library is in no state to be asked again.
  if (broken) file_.reset();
  return samples;
}
