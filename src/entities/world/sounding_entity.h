#pragma once

#include "entities/entity_object.h"

// Plays a sound once or, looped, until it is switched off, and fires its target when nothing more is heard. A class for
// its kinds to share, not an object type of its own.
class SoundingEntity : public EntityObject {
 public:
  int e_sound_type = 0;                            // 1 music, which replaces the level's; 2 voice
  bool e_sound_loop = false;                       // e_activated tells whether it is on
  double e_sound_fadeup = 0, e_sound_fadedown = 0;  // milliseconds
  bool e_term_chain = false;                       // it waits for the end of its sound

  void initialize() override { external_audio.setup(e_sound_type, x, y, sound_reach()); }
  void step() override;

 protected:
  static void sounding(ObjectType& type);

  virtual bool is_heard_from_its_place() const = 0;

  void on_activate() override;
  void entity_dojob() override;

 private:
  void play(bool loop);
  void entity_setchain();

  bool e_term_loop_ = false;  // its loop was started and not switched off
  bool last_was_loop_ = false;
};
