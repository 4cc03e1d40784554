#pragma once

#include "newcore/audio/positional_audio.h"

class CharacterObject;
struct CharacterConfig;

// The voice of a character and the sounds that it makes. Others hear them, and may turn round.
class CharacterAudio {
 public:
  CharacterAudio(CharacterObject& character, const CharacterConfig& config);

  // `radius` is how far others hear it, in place of the character's usual.
  void play_sound(const SoundChoice& sounds, double gain, double radius = 0);
  void play_voice(const SoundChoice& sounds, double gain, double radius = 0);  // nobody speaks over oneself

  PositionalAudio emitter;
  PlayingSound voice;  // the last line

 private:
  PitchRange pitch() const;
  void be_heard(double gain, double radius, double usual_radius);

  CharacterObject& character_;
  const CharacterConfig& config_;
};
