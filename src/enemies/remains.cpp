#include "enemies/remains.h"

#include <cmath>

#include "runtime/numbers.h"

CorpseObject& leave_corpse(const EnemyBaseObject& dead, Sprite sprite) {
  return create<CorpseObject>(std::floor(dead.x), std::floor(dead.y), 0, [&](CorpseObject& corpse) {
    corpse.sprite_index = sprite;
    take_size(corpse, dead);
    corpse.e_temp_emitter = dead.e_temp_emitter;
  });
}

void throw_gibs(const Instance& body, int count, double direction) {
  for (int i = 0; i < count; ++i) throw_gib(body).direction = direction + chance::whole(-37, 37);
}

void throw_gibs(const Instance& body, int count) {
  for (int i = 0; i < count; ++i) throw_gib(body);
}
