#include "player/sigil_object.h"

#include "effects/legacy_particles.h"

void SigilObject::destroy() {
  global::partsystem.emit(x, y, pt_smoke_big, 4, color::maroon);
  global::partsystem.emit(x, y, pt_item_pickup_sparks, 30, color::red);
  Instance::destroy();
}
