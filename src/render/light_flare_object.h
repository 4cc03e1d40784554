#pragma once

#include "runtime/draw.h"
#include "runtime/instances.h"
#include "runtime/numbers.h"

// Burning flares on the floor.
class LightFlareBigObject : public Instance {
  OBJECT(LightFlareBigObject, "obj_light_flare_big", Instance)
  LightFlareBigObject() { image_speed = 0.125; }

  void created() override { image_index = chance::whole(0, 3); }
  void step() override { depth = -y; }
};

class LightFlareSmallObject : public Instance {
  OBJECT(LightFlareSmallObject, "obj_light_flare_small", Instance)
  LightFlareSmallObject() { image_speed = 0.25; }

  void created() override { image_index = chance::whole(0, 3); }
  void step() override { depth = -y; }
  void draw() override {
    draw::sprite(sprite_index, image_index, x, y, {.xscale = image_xscale, .yscale = image_yscale, .alpha = 0.5});
  }
};
