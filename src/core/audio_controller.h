#pragma once

#include <string>
#include <unordered_map>
#include <vector>

#include "runtime/reference.h"
#include "runtime/sound.h"

// Loops that end with their owners, and emitters that end with the room.
class AudioController {
 public:
  // Stops the loops of owners that are gone or switched off; those start them anew when they are back.
  void progress();
  void add_ambient_instance(Instance& owner, PlayingSound sound);
  void add_emitter(Emitter emitter);
  void clear();  // at the end of the room

  // For those to whom a sound plays for its full length, whatever becomes of it.
  void clear_audio_instances();
  void store_and_play_audio_instance(Sound sound, bool loop);  // only notes that it plays
  bool sound_is_playing(Sound sound);
  PlayingSound sound_play(Sound sound, double priority, bool loop);

 private:
  struct AmbientSound {
    InstanceRef audio_owner;
    PlayingSound audio_instance;
  };
  struct PlayState {
    double duration, expires;  // microseconds: its length, and the time of the program at which it has ended
    bool playing;
  };
  static std::string hash(Sound sound);
  PlayState* play_state(Sound sound);  // null, and a line in the log, when nothing is known of it

  std::vector<AmbientSound> ambient_audio_instances_;
  std::vector<Emitter> audio_emitters_;
  std::unordered_map<std::string, PlayState> audio_instances_;
};

AudioController& audio_controller();
