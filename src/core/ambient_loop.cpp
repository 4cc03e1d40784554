#include "core/ambient_loop.h"

#include "core/audio_controller.h"
#include "runtime/numbers.h"

void AmbientLoop::play(Instance& owner, Emitter emitter, Sound sound, double priority) {
  emitter.move(owner.x, owner.y);  // a map may send it anywhere
  if (sound::playing(playing_)) return;
  const double anywhere = chance::real(sound::length(sound));
  playing_ = sound::play_on(emitter, sound, {.priority = priority, .loop = true, .offset = anywhere});
  if (playing_) audio_controller().add_ambient_instance(owner, playing_);
}

void AmbientLoop::stop() {
  if (sound::playing(playing_)) sound::stop(playing_);
  playing_ = {};
}
