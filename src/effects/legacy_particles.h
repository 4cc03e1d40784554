#pragma once

#include "runtime/particles.h"

// The system that all particles of the legacy core live in. It is stepped sixty times in a second of game time.
namespace global {
inline ParticleSystem partsystem;
}

// Make the kinds of particles, the pt_… variables.
void part_explosion_init();
void part_blood_init();
void part_fireball_init();
void part_slime_init();
void part_plasma_init();
void part_smoke_init();
void part_runes_init();
void part_items_init();
void part_events_init();
void part_teleport_init();
void part_teleball_init();
void part_spark_init();
void part_infection_init();
void part_pike_init();
void part_steam_init();
void part_cyclers_init();

void destroy_particle_types();
