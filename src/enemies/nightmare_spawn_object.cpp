#include "enemies/nightmare_spawn_object.h"

#include "core/animation.h"
#include "core/game_time.h"
#include "runtime/draw.h"
#include "runtime/sound.h"

void NightmareSpawnObject::created() { sound::play("sound_FX_nightmareSpawn2"); }

void NightmareSpawnObject::step() {
  depth = 0;
  if (image_indexx > 10) return;
  image_lindexx = image_indexx;
  image_indexx += 0.2 * frame_units();
  if (anim_check_frame(4, image_indexx, image_lindexx)) sound::play("sound_FX_nightmareSpawn1");
}

void NightmareSpawnObject::draw() { draw::self_with(*this, sprite_index, image_indexx); }
