#include "render/blood_splash_object.h"

#include <cmath>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "render/dev_controller_bot_object.h"
#include "runtime/numbers.h"

void BloodSplashObject::created() {
  depth = -y + 96;
  spd = chance::real(4, 8);
  image_angle = chance::whole(0, 360);
  image_xscale = chance::real(0.2, 0.8);
  image_yscale = chance::real(0.2, 0.8);
}

void BloodSplashObject::step() {
  if (global::game_freeze) return;
  x += offset_x(spd * frame_units(), direction);
  y += offset_y(spd * frame_units(), direction);
  spd /= std::pow(1.1, frame_units());
  if (spd < 0.1) destroy();
}

void BloodSplashObject::destroyed() {
  legacy_add_decal(sprite_index, image_index, x, y, image_xscale, image_yscale, image_angle, color::white, image_alpha);
}

void BloodSplashObject::touch_wall(Instance&) { destroy(); }
