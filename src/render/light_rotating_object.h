#pragma once

#include "core/game_time.h"
#include "runtime/instances.h"
#include "runtime/numbers.h"

// A beam that sweeps round and round.
class LightRotatingObject : public Instance {
  OBJECT(LightRotatingObject, "obj_light_rotating", Instance)
  VARIABLE(int, light_color, 0x000080)

  void step() override { image_angle += 16 * world_units(); }
  void draw() override {}
};

// The same with a siren to be seen.
class LightRotatingSirenObject : public LightRotatingObject {
  OBJECT(LightRotatingSirenObject, "obj_light_rotating_siren", LightRotatingObject)

  void created() override { image_angle = chance::whole(0, 360); }
  void draw() override {
    draw::sprite(sprite_index, image_index, x, y);
    depth = -y - 32;
  }
};
