#include "core/audio_controller.h"

#include "runtime/instance.h"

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
