#include "enemies/remains.h"

#include <cmath>

#include "enemies/gib_object.h"
#include "runtime/numbers.h"

CorpseObject& leave_corpse(const EnemyBaseObject& dead, Sprite sprite) {
  return create<CorpseObject>(std::floor(dead.x), std::floor(dead.y), 0, [&](CorpseObject& corpse) {
    corpse.sprite_index = sprite;
    corpse.e_temp_emitter = dead.e_temp_emitter;
  });
}

void throw_gibs(double x, double y, int count, double direction) {
  for (int i = 0; i < count; ++i) create<GibObject>(x, y, 0).direction = direction + chance::whole(-37, 37);
}

void throw_gibs(double x, double y, int count) {
  for (int i = 0; i < count; ++i) create<GibObject>(x, y, 0);
}
