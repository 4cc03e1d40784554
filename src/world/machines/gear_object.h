#pragma once

#include "core/ambient_loop.h"
#include "core/game_time.h"
#include "runtime/instances.h"

// A gear of the machines. Even one that stands hums.
class GearObject : public Instance {
  OBJECT(GearObject, "obj_gear", Instance)
  VARIABLE(double, gear_speed, 1)  // degrees a unit, counter-clockwise

  void created() override { emitter_ = Emitter::make(x, y, 100, 350); }
  void step() override {
    image_angle += gear_speed * world_units();
    motor_.play(*this, emitter_, "sound_FX_steammotor");
  }
  void clean_up() override { emitter_.free(); }

 private:
  Emitter emitter_;
  AmbientLoop motor_;
};
