#include "tape.h"

#include "loudness.h"

#include <vorbis/vorbisenc.h>

#include <algorithm>
#include <cmath>
#include <fstream>
#include <iostream>
#include <numeric>
#include <stdexcept>

namespace sound {

namespace {

// Peaks bend instead of breaking.
float softened(float value) {
  constexpr float knee = 0.5f, room = 0.3f;
  const float over = std::abs(value) - knee;
  return over <= 0 ? value : std::copysign(knee + room * std::tanh(over / room), value);
}

// Nobody hears what lies 56 decibels below the peak.
Signal trimmed(Signal sound, float peak) {
  while (!sound.data.empty() && std::abs(sound.data.back()) < peak * 0.0016f) sound.data.pop_back();
  return std::move(sound).fade(0, 0.03f);
}

class OggFile {
 public:
  OggFile(const std::filesystem::path& path, int channels, float quality) : path_(path), file_(path, std::ios::binary) {
    vorbis_info_init(&info_);
    if (!file_ || vorbis_encode_init_vbr(&info_, channels, rate, quality))
      throw std::runtime_error("can't write " + path.string());
    vorbis_comment_init(&comment_);
    vorbis_analysis_init(&state_, &info_);
    vorbis_block_init(&state_, &block_);
    ogg_stream_init(&stream_, 1);
    ogg_packet head, comments, books;
    vorbis_analysis_headerout(&state_, &comment_, &head, &comments, &books);
    for (ogg_packet* packet : {&head, &comments, &books}) ogg_stream_packetin(&stream_, packet);
    ogg_page page;
    while (ogg_stream_flush(&stream_, &page)) put(page);
  }

  ~OggFile() {
    ogg_stream_clear(&stream_);
    vorbis_block_clear(&block_);
    vorbis_dsp_clear(&state_);
    vorbis_comment_clear(&comment_);
    vorbis_info_clear(&info_);
  }

  OggFile(const OggFile&) = delete;
  OggFile& operator=(const OggFile&) = delete;

  void write(const std::vector<Signal*>& channels) {
    const std::size_t length = channels.front()->data.size();
    for (std::size_t start = 0; start < length; start += 4096) {
      const int count = static_cast<int>(std::min<std::size_t>(4096, length - start));
      float** buffer = vorbis_analysis_buffer(&state_, count);
      for (std::size_t c = 0; c < channels.size(); ++c)
        for (int i = 0; i < count; ++i) buffer[c][i] = channels[c]->data[start + static_cast<std::size_t>(i)];
      vorbis_analysis_wrote(&state_, count);
      drain();
    }
    vorbis_analysis_wrote(&state_, 0);
    drain();
    file_.close();
    if (!file_) throw std::runtime_error("can't write " + path_.string());
  }

 private:
  void drain() {
    while (vorbis_analysis_blockout(&state_, &block_) == 1) {
      vorbis_analysis(&block_, nullptr);
      vorbis_bitrate_addblock(&block_);
      ogg_packet packet;
      while (vorbis_bitrate_flushpacket(&state_, &packet)) {
        ogg_stream_packetin(&stream_, &packet);
        ogg_page page;
        while (ogg_stream_pageout(&stream_, &page)) put(page);
      }
    }
  }

  void put(const ogg_page& page) {
    file_.write(reinterpret_cast<const char*>(page.header), page.header_len);
    file_.write(reinterpret_cast<const char*>(page.body), page.body_len);
  }

  std::filesystem::path path_;
  std::ofstream file_;
  vorbis_info info_;
  vorbis_comment comment_;
  vorbis_dsp_state state_;
  vorbis_block block_;
  ogg_stream_state stream_;
};

}  // namespace

Tape::Tape(const std::filesystem::path& assets)
    : folder_(assets / "sounds"), rows_(kit::read_sound_rows(kit::manifest_folder() / "sounds.tsv")) {
  std::filesystem::create_directories(folder_);
}

void Tape::record(const std::string& name, float level, Signal sound) const {
  sound = std::move(sound).high(24);
  const float peak = sound.peak();
  record_whole(name, level, trimmed(std::move(sound), peak));
}

void Tape::record(const std::string& name, float level, Stereo sound) const {
  sound.left = std::move(sound.left).high(24);
  sound.right = std::move(sound.right).high(24);
  const float peak = std::max(sound.left.peak(), sound.right.peak());
  record_whole(name, level, Stereo{trimmed(std::move(sound.left), peak), trimmed(std::move(sound.right), peak)});
}

void Tape::record_loop(const std::string& name, float level, Signal sound) const {
  const auto& data = sound.data;
  const auto reach = static_cast<std::size_t>(samples(0.01f));
  std::size_t quietest = 0;
  float least = 1e9f;
  for (std::size_t start = 0; start + reach < data.size(); start += reach / 4) {
    float most = 0;
    for (std::size_t i = start; i < start + reach; ++i) most = std::max(most, std::abs(data[i]));
    if (most < least) least = most, quietest = start + reach / 2;
  }
  std::rotate(sound.data.begin(), sound.data.begin() + static_cast<long>(quietest), sound.data.end());
  record_whole(name, level, std::move(sound));
}

void Tape::record_whole(const std::string& name, float level, Signal sound) const {
  write(name, {&sound}, level, loudness({&sound}), 0.35f);
}

void Tape::record_whole(const std::string& name, float level, Stereo sound) const {
  const std::size_t length = std::max(sound.left.data.size(), sound.right.data.size());
  sound.left.data.resize(length);
  sound.right.data.resize(length);
  write(name, {&sound.left, &sound.right}, level, loudness({&sound.left, &sound.right}), 0.3f);
}

void Tape::record_music(const std::string& name, float level, const Stereo& music) const {
  Stereo sound = music;
  write(name, {&sound.left, &sound.right}, level, loudness_over_time({&sound.left, &sound.right}), 0.3f);
}

void Tape::write(const std::string& name, const std::vector<Signal*>& channels, float level, float now,
                 float quality) const {
  if (!rows_.contains(name)) throw std::runtime_error(name + " is not in sounds.tsv");
  for (Signal* channel : channels) {
    const float offset =
        std::accumulate(channel->data.begin(), channel->data.end(), 0.f) / static_cast<float>(channel->data.size());
    for (float& value : channel->data) value -= offset;
  }
  // The ear hardly counts the deepest tones, but the loudspeaker has to move for them.
  float peak = 1e-6f;
  for (const Signal* channel : channels) peak = std::max(peak, channel->peak());
  const float gain = now > -100 ? std::min(std::pow(10.f, (level - now) / 20), 1.2f / peak) : 0.f;
  for (Signal* channel : channels)
    for (float& value : channel->data) value = softened(value * gain);
  // A maker that is stopped half-way must not leave half a sound behind.
  const std::filesystem::path part = folder_ / (name + ".part");
  OggFile(part, static_cast<int>(channels.size()), quality).write(channels);
  std::filesystem::rename(part, folder_ / (name + ".ogg"));
}

int make_sounds(int argc, char** argv, const std::function<void(const Tape&)>& record_all) try {
  if (argc < 2) throw std::runtime_error("usage: " + std::string(argv[0]) + " ASSETS");
  record_all(Tape(argv[1]));
  return 0;
} catch (const std::exception& fault) {
  std::cerr << argv[0] << ": " << fault.what() << '\n';
  return 1;
}

}  // namespace sound
