#include "world/ways/portal_flash.h"

#include "effects/legacy_particles.h"
#include "runtime/numbers.h"

void portal_flash(double x, double y) {
  constexpr Color blood_red = 185;
  global::partsystem.emit(x, y - 4, pt_smoke_up_big, 5, color::black);
  global::partsystem.emit(x, y - 4, pt_blink_particles, 13, blood_red);
}

Sound sound_of_portals() {
  constexpr Sound portals[] = {"sound_FX_portal1", "sound_FX_portal2", "sound_FX_portal3", "sound_FX_portal4"};
  return chance::choose(portals);
}
