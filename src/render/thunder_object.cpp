#include "render/thunder_object.h"

#include "core/game_time.h"
#include "entities/targets.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"

void ThunderObject::created() {
  constexpr Sound claps[] = {"sound_FX_thunder1", "sound_FX_thunder2", "sound_FX_thunder3", "sound_FX_thunder4"};
  sound::play(chance::choose(claps));
}

void ThunderObject::step() {
  timer += frame_units();
  if (timer > 2) destroy();
}

void ThunderObject::destroyed() { entity_target_activation(e_target); }
