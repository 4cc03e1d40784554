#pragma once

#include <cmath>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/of_the_moment.h"
#include "render/dev_controller_bot_object.h"
#include "runtime/instances.h"
#include "runtime/numbers.h"

// A drop of blood. It flies along its direction, slows down, and stays on the floor.
class BloodSplashObject : public Instance {
  OBJECT(BloodSplashObject, "obj_blood_splash", Instance)
  OF_THE_MOMENT
  VARIABLE(double, spd, 0)  // pixels per unit

  BloodSplashObject() { image_speed = 0; }

  void created() override {
    depth = -y + 96;
    spd = chance::real(4, 8);
    image_angle = chance::whole(0, 360);
    image_xscale = chance::real(0.2, 0.8);
    image_yscale = chance::real(0.2, 0.8);
  }

  void step() override {
    if (global::game_freeze) return;
    x += offset_x(spd * frame_units(), direction);
    y += offset_y(spd * frame_units(), direction);
    spd /= std::pow(1.1, frame_units());
    if (spd < 0.1) destroy();
  }

  void destroyed() override {
    legacy_add_decal(sprite_index, image_index, x, y, image_xscale, image_yscale, image_angle, color::white,
                     image_alpha);
  }

  COLLISION("obj_solidwall", touch_wall) { destroy(); }
};
