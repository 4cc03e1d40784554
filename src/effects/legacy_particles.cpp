#include "effects/legacy_particles.h"

void part_explosion_init() {}
void part_blood_init() {}
void part_fireball_init() {}
void part_slime_init() {}
void part_plasma_init() {}
void part_smoke_init() {}
void part_runes_init() {}
void part_items_init() {}
void part_events_init() {}
void part_teleport_init() {}
void part_teleball_init() {}
void part_spark_init() {}
void part_infection_init() {}
void part_pike_init() {}
void part_steam_init() {}
void part_cyclers_init() {}
void destroy_particle_types() {}
