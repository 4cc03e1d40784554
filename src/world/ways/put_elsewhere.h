#pragma once

#include "enemies/enemy_base_object.h"

// After something was put where it is. It hasn't walked there: nothing sends it back that way, or crushes it.
inline void forget_way_here(Instance& thing) {
  thing.xprevious = thing.x;
  thing.yprevious = thing.y;
  if (auto* creature = thing.as<EnemyBaseObject>()) creature->find_footing();
}

// Puts a walker on another place at once, to stay there.
template <class Walker>
void put_elsewhere(Walker& walker, double x, double y) {
  walker.x = walker.xx = x;
  walker.y = walker.yy = y;
  forget_way_here(walker);
}
