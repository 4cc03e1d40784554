#include "newcore/character/character_audio.h"

#include "newcore/character/character_file.h"
#include "newcore/character/character_object.h"

namespace {

constexpr double priority = 10;

}  // namespace

CharacterAudio::CharacterAudio(CharacterObject& character, const CharacterConfig& config)
    : emitter(character.x, character.y), character_(character), config_(config) {}

void CharacterAudio::play_sound(const SoundChoice& sounds, double gain, double radius) {
  emitter.play_sound(sounds, priority, false, pitch(), gain);
  be_heard(gain, radius, config_.sound_radius);
}

void CharacterAudio::play_voice(const SoundChoice& sounds, double gain, double radius) {
  if (sound::playing(voice)) return;
  voice = character_.is_player ? audio_play_random_sound(sounds, false, pitch(), gain)
                               : emitter.play_sound(sounds, priority, false, pitch(), gain);
  be_heard(gain, radius, config_.voice_radius);
}

PitchRange CharacterAudio::pitch() const { return {config_.voice_min_pitch, config_.voice_max_pitch}; }

void CharacterAudio::be_heard(double gain, double radius, double usual_radius) {
  const double reach = radius > 0 ? radius : usual_radius;
  if (reach > 0) make_noise(character_.x, character_.y, reach * gain);
}
