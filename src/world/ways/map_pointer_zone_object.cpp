#include "world/ways/map_pointer_zone_object.h"

#include "core/globals_game.h"
#include "level/controller_object.h"
#include "runtime/draw.h"

// Developers see it over the level, but under what the level's controller draws.
void MapPointerZoneObject::created() {
  const ControllerObject* level = first<ControllerObject>();
  depth = level ? level->depth + 1 : -y - 500;
}

void MapPointerZoneObject::touch_player(Instance&) { collied = true; }

void MapPointerZoneObject::draw() {
  if (global::developer) draw::self(*this);
}
