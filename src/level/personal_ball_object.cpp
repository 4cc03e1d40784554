#include "level/personal_ball_object.h"

#include "core/game_time.h"
#include "effects/legacy_particles.h"
#include "level/personal_heart_object.h"
#include "runtime/color.h"
#include "runtime/motion.h"

void PersonalBallObject::step() {
  const PersonalHeartObject* heart = first<PersonalHeartObject>();
  if (!heart) return destroy();
  motion::straight_step(*this, heart->x, heart->y, spd * world_units());
  depth = -y - 16;
}

void PersonalBallObject::destroyed() {
  global::partsystem.emit(x, y, pt_smoke_up_small, 5, color::black);
  global::partsystem.emit(x, y, pt_item_pickup_sparks, 15, color::aqua);
}
