#include <cmath>

#include "core/game_time.h"
#include "enemies/enemy_object.h"
#include "player/facing.h"
#include "runtime/collision.h"
#include "runtime/motion.h"
#include "world/ways/delta_movement_fix.h"

void EnemyObject::monster_move(double speed, const ObjectType* obstacle) {
  const OwnStep own_step(*this, foothold_);
  spd = 0;
  if (monsterAtack || (xx == x && yy == y)) return stand();
  spd = (on_alert ? speed : speed / 2) * frame_units();
  if (obstacle) {
    motion::potential_step(*this, xx, yy, spd, *obstacle);
    delta_movement_fix(*this);
  } else {
    motion::straight_step(*this, xx, yy, spd);
  }
  depth = -y;
  if (distance_between(x, y, xx, yy) > spd) return;
  // Nobody steps into a wall for the last pixel.
  if (obstacle && collision::at(*this, xx, yy, *obstacle)) return stand();
  x = xx;
  y = yy;
}

void EnemyBaseObject::monster_animation(bool walks) {
  sprite = facing_of(direction);
  image_lindexx = image_indexx;
  if (walks) image_indexx = spd > 0 ? std::fmod(image_indexx + spd / 12, 4) : 0;
}
