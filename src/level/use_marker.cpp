#include "level/use_marker.h"

#include "level/controller_object.h"

void show_use_marker(const Instance& thing, int kind, bool by_holding) {
  for (ControllerObject& level : all<ControllerObject>()) level.interaction_add({thing.x, thing.y, kind, by_holding});
}
