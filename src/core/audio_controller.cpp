#include "core/audio_controller.h"

#include <limits>

#include "runtime/clock.h"
#include "runtime/dialog.h"
#include "runtime/instance.h"

namespace {

double end_of(double duration, bool loop) {
  return loop ? std::numeric_limits<double>::infinity() : clock_time::program_microseconds() + duration;
}

}  // namespace

AudioController& audio_controller() {
  static AudioController controller;
  return controller;
}

void AudioController::progress() {
  std::erase_if(ambient_audio_instances_, [](const AmbientSound& sound) {
    const Instance* owner = sound.audio_owner.instance();
    if (owner && owner->active()) return false;
    sound::stop(sound.audio_instance);
    return true;
  });
}

void AudioController::add_ambient_instance(Instance& owner, PlayingSound sound) {
  ambient_audio_instances_.push_back({owner, sound});
}

void AudioController::add_emitter(Emitter emitter) { audio_emitters_.push_back(emitter); }

void AudioController::clear() {
  ambient_audio_instances_.clear();
  for (Emitter emitter : audio_emitters_) emitter.free();
  audio_emitters_.clear();
}

void AudioController::clear_audio_instances() { audio_instances_.clear(); }

std::string AudioController::hash(Sound sound) { return sound.name() + "_" + std::to_string(sound.key()); }

AudioController::PlayState* AudioController::play_state(Sound sound) {
  const auto known = audio_instances_.find(hash(sound));
  if (known != audio_instances_.end()) return &known->second;
  debug::log("No data is set up for the sound " + hash(sound));
  return nullptr;
}

void AudioController::store_and_play_audio_instance(Sound sound, bool loop) {
  const double duration = sound::length(sound) * 1e6;
  audio_instances_[hash(sound)] = {duration, end_of(duration, loop), true};
}

bool AudioController::sound_is_playing(Sound sound) {
  if (sound::playing(sound)) return true;
  PlayState* state = play_state(sound);
  if (!state) return false;
  if (state->playing && clock_time::program_microseconds() >= state->expires) state->playing = false;
  return state->playing;
}

PlayingSound AudioController::sound_play(Sound sound, double priority, bool loop) {
  if (PlayState* state = play_state(sound)) {
    state->playing = true;
    state->expires = end_of(state->duration, loop);
  } else {
    store_and_play_audio_instance(sound, loop);
  }
  return sound::play(sound, {.priority = priority, .loop = loop});
}
