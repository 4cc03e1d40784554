#include "player/plasmaball_object.h"

#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "level/globals_level.h"
#include "runtime/numbers.h"

namespace {

constexpr int most_bounces = 10;

void spark(const PlasmaballObject& bolt) {
  global::partsystem.emit(bolt.x, bolt.y, bolt.quad ? pt_plasma_explosion_quad : pt_plasma_explosion, 5);
  global::partsystem.emit(bolt.x, bolt.y, bolt.quad ? pt_plasma_explosion_smoke_quad : pt_plasma_explosion_smoke, 5);
}

}  // namespace

PlasmaballObject::PlasmaballObject() { spd = 15; }

void PlasmaballObject::created() {
  Super::created();
  col = quad ? color::red : color::lime;
}

void PlasmaballObject::step() {
  Super::step();
  if (gone()) return;
  image_blend = col;
  part_particles_create_aware(x, y, quad ? pt_plasma_flame_quad : pt_plasma_flame, 2);
}

void PlasmaballObject::touch_wall(Instance& wall) {
  spark(*this);
  if (!modified) return collide();
  ricochet(wall);
  if (++plasma_bounce_times > most_bounces) collide();
}

void PlasmaballObject::manual_burst() {
  if (global::game_freeze || global::sequence_enabled || manual_burst_immune) return;
  if (!modified || ++plasma_bounce_times > most_bounces) {
    collied = true;
    return;
  }
  direction += chance::one_in(2) ? 90 : -90;
  spark(*this);
}
