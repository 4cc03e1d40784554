#include "runtime/sound/source.h"

#include <AL/alext.h>

#include <algorithm>
#include <cmath>
#include <utility>
#include <vector>

namespace {

constexpr double longest_sample = 3;    // seconds that are kept in memory
constexpr float height_of_listener = 1.2f;  // over the room; 1 is the reference distance of a sound
constexpr double buffer_seconds = 0.2;  // five of them bridge a busy moment of the machine

std::vector<std::int16_t> mixed_down(const std::vector<std::int16_t>& stereo) {
  std::vector<std::int16_t> mono(stereo.size() / 2);
  for (std::size_t i = 0; i < mono.size(); ++i)
    mono[i] = static_cast<std::int16_t>((stereo[2 * i] + stereo[2 * i + 1]) / 2);
  return mono;
}

void fill(ALuint buffer, std::vector<std::int16_t> samples, const SoundFile& file, bool one_channel) {
  const bool mix_down = file.channels() == 2 && one_channel;
  if (mix_down) samples = mixed_down(samples);
  alBufferData(buffer, file.channels() == 2 && !mix_down ? AL_FORMAT_STEREO16 : AL_FORMAT_MONO16, samples.data(),
               static_cast<ALsizei>(samples.size() * sizeof(std::int16_t)), file.rate());
}

std::size_t samples_in(double seconds, const SoundFile& file) {
  return static_cast<std::size_t>(std::ceil(seconds * file.rate()));
}

}  // namespace

SampleShelf::~SampleShelf() {
  for (const auto& [name, buffer] : samples_) alDeleteBuffers(1, &buffer);
}

ALuint SampleShelf::sample(const std::string& path, bool one_channel) {
  const auto [entry, is_new] = samples_.try_emplace(path + (one_channel ? "|1" : "|2"), 0);
  if (!is_new) return entry->second;
  SoundFile file(path);
  if (!file || file.seconds() > longest_sample) return 0;
  alGenBuffers(1, &entry->second);
  fill(entry->second, file.read(samples_in(file.seconds(), file)), file, one_channel);
  return entry->second;
}

Source::Source(const Heard& heard, SampleShelf& shelf)
    : loop_(heard.loop), one_channel_(heard.placed), jumps_(heard.jumps) {
  alGetError();
  alGenSources(1, &source_);
  if (alGetError() != AL_NO_ERROR) source_ = 0;  // the device has no more: this one stays silent
  if (!source_) return;
  alSourcei(source_, AL_SOURCE_RELATIVE, AL_TRUE);
  if (!one_channel_ && alIsExtensionPresent("AL_SOFT_direct_channels"))
    alSourcei(source_, AL_DIRECT_CHANNELS_SOFT, AL_TRUE);

  if (heard.shipped) sample_ = shelf.sample(*heard.file, one_channel_);
  if (sample_) {
    alSourcei(source_, AL_BUFFER, static_cast<ALint>(sample_));
    alSourcei(source_, AL_LOOPING, loop_);
  } else {
    file_ = std::make_unique<SoundFile>(*heard.file);
    alGenBuffers(buffer_count, buffers_);
  }
  start_at(heard.position);
  follow(heard);
}

Source::~Source() {
  if (!source_) return;
  alSourceStop(source_);
  alSourcei(source_, AL_BUFFER, 0);
  alDeleteSources(1, &source_);
  if (file_) alDeleteBuffers(buffer_count, buffers_);
}

void Source::start_at(double seconds) {
  alSourceRewind(source_);
  paused_ = true;  // until it is told to play
  if (sample_) {
    alSourcef(source_, AL_SEC_OFFSET, static_cast<float>(seconds));
    return;
  }
  alSourcei(source_, AL_BUFFER, 0);
  file_->seek(seconds);
  at_end_ = false;
  // One is enough to begin with; the others follow before it is over.
  spare_.assign(buffers_ + 1, buffers_ + buffer_count);
  queue(buffers_[0]);
}

void Source::queue(ALuint buffer) {
  std::vector<std::int16_t> samples = file_->read(samples_in(buffer_seconds, *file_));
  if (samples.empty() && loop_) {
    file_->seek(0);
    samples = file_->read(samples_in(buffer_seconds, *file_));
  }
  if (samples.empty()) {
    at_end_ = true;
    spare_.push_back(buffer);
    return;
  }
  fill(buffer, std::move(samples), *file_, one_channel_);
  alSourceQueueBuffers(source_, 1, &buffer);
}

void Source::feed() {
  if (!source_ || !file_) return;
  ALint done = 0;
  alGetSourcei(source_, AL_BUFFERS_PROCESSED, &done);
  for (; done > 0; --done) {
    ALuint buffer = 0;
    alSourceUnqueueBuffers(source_, 1, &buffer);
    spare_.push_back(buffer);
  }
  for (const ALuint buffer : std::exchange(spare_, {}))
    if (at_end_) spare_.push_back(buffer);
    else queue(buffer);
  // It stops by itself when the machine was too busy to read on in time.
  if (!at_end_ && !paused_ && state() == AL_STOPPED) alSourcePlay(source_);
}

void Source::follow(const Heard& heard) {
  if (!source_) return;
  if (jumps_ != heard.jumps) {
    jumps_ = heard.jumps;
    start_at(heard.position);
  }
  alSourcef(source_, AL_GAIN, std::min(heard.gain, 1.0f));
  alSourcef(source_, AL_PITCH, heard.pitch);
  if (heard.placed) {
    // The listener looks down on the room: what is near is heard by both ears, and nothing by one alone.
    const float away = std::max(std::hypot(heard.right, heard.front), 1.0f);
    alSource3f(source_, AL_POSITION, heard.right / away, height_of_listener, -heard.front / away);
  } else {
    alSource3f(source_, AL_POSITION, 0, 0, -1);
  }
  if (heard.paused != paused_) {
    paused_ = heard.paused;
    if (paused_) alSourcePause(source_);
    else if (state() != AL_STOPPED) alSourcePlay(source_);
  }
}

ALint Source::state() const {
  ALint state = AL_STOPPED;
  alGetSourcei(source_, AL_SOURCE_STATE, &state);
  return state;
}

bool Source::silent() const { return !source_ || (state() == AL_STOPPED && (!file_ || at_end_)); }
