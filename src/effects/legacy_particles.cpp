#include "effects/legacy_particles.h"

#include "core/gamecontroller_object.h"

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

static bool system_steps_in_this_frame() { return gamecontroller()->particles_delta_progress >= 0.5; }

void part_particles_create_aware(double x, double y, ParticleType type, int count) {
  if (system_steps_in_this_frame()) global::partsystem.emit(x, y, type, count);
}

void part_particles_create_color_aware(double x, double y, ParticleType type, Color color, int count) {
  if (system_steps_in_this_frame()) global::partsystem.emit(x, y, type, count, color);
}

void part_item_drop(const Instance& item) {
  if (!global::partsystem) return;
  global::partsystem.emit(item.x, item.y, pt_smoke, 5, 0x404040);
  global::partsystem.emit(item.x, item.y, pt_item_pickup_sparks, 15, color::white);
}
