#include "newcore/audio/positional_audio.h"

#include "runtime/numbers.h"

namespace {

Sound pick_from(const SoundChoice& sounds) { return sounds.empty() ? Sound() : chance::choose(sounds); }

}  // namespace

SoundChoice sounds_of(const Value& sound_or_list) {
  const List* list = sound_or_list.as_list();
  if (!list) return {Sound::from(sound_or_list.asset())};
  SoundChoice choice;
  for (const Value& element : *list) {
    const SoundChoice inner = sounds_of(element);
    choice.insert(choice.end(), inner.begin(), inner.end());
  }
  return choice;
}

void PositionalAudio::set_position(double x, double y, double z) {
  emitter_info.x = x;
  emitter_info.y = y;
  emitter_info.z = z;
}

void PositionalAudio::set_falloff(double reference_distance, double largest_distance, double factor) {
  emitter_info.falloff_ref_dist = reference_distance;
  emitter_info.falloff_max_dist = largest_distance;
  emitter_info.falloff_factor = factor;
}

PlayingSound PositionalAudio::play_sound(const SoundChoice& sounds, double priority, bool loop, PitchRange pitch,
                                         double gain) const {
  const Sound pick = pick_from(sounds);
  if (!pick) return {};
  return sound::play_at(
      emitter_info.x, emitter_info.y, pick,
      {.priority = priority, .loop = loop, .gain = gain, .pitch = chance::real(pitch.low, pitch.high)},
      {emitter_info.falloff_ref_dist, emitter_info.falloff_max_dist, emitter_info.falloff_factor});
}

PlayingSound audio_play_random_sound(const SoundChoice& sounds, bool loop, PitchRange pitch, double gain,
                                     Emitter emitter) {
  const Sound pick = pick_from(sounds);
  if (!pick) return {};
  const sound::How how{.loop = loop, .gain = gain, .pitch = chance::real(pitch.low, pitch.high)};
  return emitter ? sound::play_on(emitter, pick, how) : sound::play(pick, how);
}
