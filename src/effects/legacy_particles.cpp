#include "effects/legacy_particles.h"

#include <algorithm>

#include "runtime/clock.h"

// A long frame is several steps of the system.
static int in_this_frame(int count_a_step) { return count_a_step * std::max(1, clock_time::sixtieths()); }

void part_particles_create_aware(double x, double y, ParticleType type, int count) {
  if (global::partsystem_steps) global::partsystem.emit(x, y, type, in_this_frame(count));
}

void part_particles_create_color_aware(double x, double y, ParticleType type, Color color, int count) {
  if (global::partsystem_steps) global::partsystem.emit(x, y, type, in_this_frame(count), color);
}

void part_item_drop(const Instance& item) {
  if (!global::partsystem) return;
  global::partsystem.emit(item.x, item.y, pt_smoke, 5, color::dark_gray);
  global::partsystem.emit(item.x, item.y, pt_item_pickup_sparks, 15, color::white);
}
