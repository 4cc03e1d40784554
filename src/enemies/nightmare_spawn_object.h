#pragma once

#include "core/animation.h"
#include "core/game_time.h"
#include "runtime/draw.h"
#include "runtime/instances.h"
#include "runtime/sound.h"

// Something comes out of the floor. Maps and the console show it; its last picture stays.
class NightmareSpawnObject : public Instance {
  OBJECT(NightmareSpawnObject, "obj_NightmareSpawn", Instance)
  VARIABLE_NOT_SAVED(double, image_indexx, 0)
  VARIABLE_NOT_SAVED(double, image_lindexx, 666)

  NightmareSpawnObject() { image_speed = 0; }

  void created() override { sound::play("sound_FX_nightmareSpawn2"); }

  void step() override {
    depth = 0;
    if (image_indexx > 10) return;
    image_lindexx = image_indexx;
    image_indexx += 0.2 * world_units();
    if (anim_check_frame(4, image_indexx, image_lindexx)) sound::play("sound_FX_nightmareSpawn1");
  }

  void draw() override { draw::self_with(*this, sprite_index, image_indexx); }
};
