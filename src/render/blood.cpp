#include "render/blood.h"

#include "effects/legacy_particles.h"
#include "render/blood_splash_object.h"
#include "runtime/numbers.h"

void blood_splash(const Instance& wounded, double x, double y) {
  global::partsystem.emit(x, y, pt_blood_splash, 50, blood_color);
  const auto throw_along = [&](int drops, double way) {
    for (int i = 0; i < drops; ++i) create<BloodSplashObject>(x, y).direction = way + chance::whole(-30, 30);
  };
  const double way = wounded.direction;
  throw_along(chance::whole(5, 10), way);
  throw_along(chance::whole(3, 5), way + 180);
  throw_blood(x, y, chance::whole(2, 3));
}

void blood_blast(const Instance& body) {
  global::partsystem.emit(body.x, body.y, pt_blood_blast_smoke, 5, blood_color);
  global::partsystem.emit(body.x, body.y, pt_blood_blast, 15, blood_color);
  global::partsystem.emit(body.x, body.y, pt_blood_splash, 25, blood_color);
  throw_blood(body.x, body.y, chance::whole(10, 25));
}

void throw_blood(double x, double y, int drops) {
  for (int i = 0; i < drops; ++i) create<BloodSplashObject>(x, y).direction = chance::whole(0, 360);
}
