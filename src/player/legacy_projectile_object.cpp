#include "player/legacy_projectile_object.h"

#include "core/game_time.h"
#include "core/globals_game.h"

void LegacyProjectileObject::created() {
  previous_x = x;
  previous_y = y;
}

void LegacyProjectileObject::step() {
  if (!global::game_freeze) stepped_flight(*this, frame_units() * spd, obstacles, previous_x, previous_y);
}

void LegacyProjectileObject::ricochet(const Instance& other) { bounce_off(*this, other, previous_x, previous_y); }
