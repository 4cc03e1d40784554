#include "render/part_explo_piece_object.h"

#include "effects/legacy_particles.h"
#include "runtime/numbers.h"

void PartExploPieceObject::created() {
  direction = chance::real(360);
  speed = chance::real(3, 8) * speed_multiplier;
  friction = 0.125;
}

void PartExploPieceObject::step() {
  for (const ParticleType type : {pt_explosion_particle, pt_explosion_smoke})
    part_particles_create_aware(x + chance::real(-8, 8), y + chance::real(-8, 8), type, 1);
  if (speed <= 0) destroy();
}
