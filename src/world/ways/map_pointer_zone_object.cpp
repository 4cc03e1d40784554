#include "world/ways/map_pointer_zone_object.h"

#include "core/globals_game.h"
#include "runtime/draw.h"

void MapPointerZoneObject::touch_player(Instance&) { collied = true; }

void MapPointerZoneObject::draw() {
  if (global::developer) draw::self(*this);
}
