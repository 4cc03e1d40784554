#include "recording.h"

#include <vorbis/vorbisfile.h>

#include <stdexcept>

namespace sound {

Recording read_recording(const std::filesystem::path& file) {
  OggVorbis_File ogg;
  if (ov_fopen(file.c_str(), &ogg)) throw std::runtime_error("no sound in " + file.string());
  const vorbis_info* info = ov_info(&ogg, -1);
  Recording made{static_cast<int>(info->rate), std::vector<Signal>(static_cast<std::size_t>(info->channels))};
  float** heard;
  int part;
  for (long count; (count = ov_read_float(&ogg, &heard, 4096, &part)) != 0;) {
    if (count < 0) {
      ov_clear(&ogg);
      throw std::runtime_error("broken sound in " + file.string());
    }
    for (std::size_t c = 0; c < made.channels.size(); ++c)
      made.channels[c].data.insert(made.channels[c].data.end(), heard[c], heard[c] + count);
  }
  ov_clear(&ogg);
  return made;
}

}  // namespace sound
