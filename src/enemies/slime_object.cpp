#include "enemies/slime_object.h"

#include "core/game_time.h"
#include "effects/legacy_particles.h"

void SlimeObject::step() {
  Super::step();
  image_angle += 45 * frame_units();
  part_particles_create_aware(x, y, pt_slime_flame, 2);
  part_particles_create_aware(x, y, pt_slime_smoke, 2);
}

void SlimeObject::collide() {
  collied = true;
  global::partsystem.emit(x, y, pt_slime_explosion_flame, 25);
  global::partsystem.emit(x, y, pt_slime_explosion_smoke, 15);
  destroy();
}
