#include "custommap/external_asset_audio.h"

#include "core/message_box.h"
#include "runtime/instance.h"

std::string ExternalAssetAudio::play_precache(const std::string& name, std::string_view, const How& how) {
  if (name.empty()) return name;
  const Sound sound = cache(name);
  const sound::How playing{.priority = 9, .loop = how.loop};
  audio_instance = how.on_emitter ? sound::play_at(owner_.x, owner_.y, sound, playing, {100, 350, 1})
                                  : sound::play(sound, playing);
  if (how.fade_in > 0) {
    sound::set_gain(audio_instance, 0);
    sound::set_gain(audio_instance, 1, how.fade_in);
  }
  return name_;
}

Sound ExternalAssetAudio::cache(const std::string& name) {
  if (name == name_ && index_) return index_;
  clear();
  name_ = name;
  index_ = Sound::named(name);
  if (index_) return index_;
  report_recoverable_fault("ERROR! File \"sound/" + name + ".ogg\" not found for " + owner_.object_type().name() +
                           " in position: x " + text_of(owner_.x) + ", y " + text_of(owner_.y) +
                           " with id: " + std::to_string(owner_.id()) + ".");
  name_ = "snd_null";
  return index_ = "snd_null";
}

void ExternalAssetAudio::stop(double fade_out) {
  if (!sound::playing(audio_instance)) return;
  if (fade_out > 0 && sound::gain(audio_instance) > 0) return sound::set_gain(audio_instance, 0, fade_out);
  sound::stop(audio_instance);
  audio_instance = {};
}

void ExternalAssetAudio::clear() {
  stop();
  index_ = {};
}
