#include "entities/assets/external_asset_audio.h"

#include "core/level_music.h"
#include "core/message_box.h"
#include "core/preferences.h"
#include "entities/assets/entities_raw_asset_controller.h"
#include "level/globals_level.h"

PlayingSound ExternalAssetAudio::play(const How& how) {
  if (!index()) return audio_instance;
  const sound::How playing{.priority = 9, .loop = how.loop, .gain = how.fade_in > 0 ? 0.0 : 1.0};
  if (how.on_emitter && !emitter_) emitter_ = Emitter::make(x_, y_, falloff_.reference, falloff_.largest, falloff_.factor);
  audio_instance = how.on_emitter ? sound::play_on(emitter_, index(), playing) : sound::play(index(), playing);
  if (how.fade_in > 0) sound::set_gain(audio_instance, 1, how.fade_in);
  if (how.kind == 1) {
    sound::stop(level_music_playing());
    set_level_music(audio_instance);
    global::level_music = false;
  }
  return audio_instance;
}

const std::string& ExternalAssetAudio::play_precache(const std::string& name, std::string_view assets_folder,
                                                     const How& how) {
  if (name.empty()) return name;
  const std::string& in_force = cache(name, assets_folder);
  play(how);
  return in_force;
}

void ExternalAssetAudio::setup(int kind, double x, double y, const sound::Falloff& falloff) {
  x_ = x;
  y_ = y;
  falloff_ = falloff;
  if (emitter_) {
    emitter_.move(x, y);
    emitter_.set_falloff(falloff.reference, falloff.largest, falloff.factor);
  }
  gain(kind);
}

void ExternalAssetAudio::gain(int kind) {
  kind_ = kind;
  if (is_external()) set_gain_of(index());
}

void ExternalAssetAudio::set_gain_of(Sound file) const {
  sound::set_gain(file, kind_ == 1 ? global::config_music : kind_ == 2 ? global::config_voice : global::config_sound);
}

void ExternalAssetAudio::stop(double fade_out) {
  if (!sound::playing(audio_instance)) return;
  if (fade_out > 0 && sound::gain(audio_instance) > 0) return sound::set_gain(audio_instance, 0, fade_out);
  sound::stop(audio_instance);
  audio_instance = {};
}

void ExternalAssetAudio::clear() {
  emitter_.free();
  asset_clear();
}

// As loud as it should be from the first, since its owner may go with it.
Sound ExternalAssetAudio::import(EntitiesRawAssetController& files, const std::string& path) {
  const Sound file = files.get_audio(path);
  set_gain_of(file);
  return file;
}

Sound ExternalAssetAudio::create_basic_asset(EntitiesRawAssetController&, const std::string&) {
  report_recoverable_fault("ERROR! " + owner_info() + " requested basic asset. But basic audio assets are not supported by game.");
  return {};
}

void ExternalAssetAudio::asset_clear() {
  stop();
  ExternalAsset::asset_clear();
}
