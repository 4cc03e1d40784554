#include "level/controller_object.h"
#include "level/globals_level.h"

void ControllerObject::sorceryStart() {
  global::sorcery_progress = true;
  sound::play("sound_FX_lowboom");
}

void ControllerObject::sorceryAbort() {
  global::sorcery_progress = false;
  sound::stop(sorcery_music);
  sorcery_music = {};
  sound::play("sound_FX_lowboom");
  if (sound::paused(global::level_music_current)) sound::resume(global::level_music_current);
  sorcerySeconds = sorceryTimer = sorceryAlpha = 0;
}
