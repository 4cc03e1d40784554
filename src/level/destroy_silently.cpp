#include "level/destroy_silently.h"

#include "enemies/enemy_base_object.h"
#include "player/pickable_object.h"

void destroy_silently(Instance& thing) {
  if (auto* pickup = thing.as<PickableObject>()) pickup->e_target.clear();
  if (auto* creature = thing.as<EnemyBaseObject>()) {
    creature->e_target.clear();
    creature->drop.clear();
  }
  thing.destroy();
}
