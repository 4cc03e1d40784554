#pragma once

#include "runtime/particles.h"

// The system that all particles of the legacy core live in. It is stepped sixty times in a second of game time.
namespace global {
inline ParticleSystem partsystem;
}

void make_legacy_particle_types();
void destroy_legacy_particle_types();
