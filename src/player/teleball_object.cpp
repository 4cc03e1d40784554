#include "player/teleball_object.h"

#include "core/game_time.h"
#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "level/globals_level.h"
#include "runtime/pointer.h"
#include "world/walls/walls.h"

TeleballObject::TeleballObject() {
  spd = 5;
  obstacles = {&SolidwallObject::type()};
}

void TeleballObject::created() {
  Super::created();
  sound::play("sound_playerTeleball1");
}

void TeleballObject::begin_step() {
  if (!independent && !owner) return destroy();
  if (independent && !teleport_emitter) teleport_emitter = own_emitter_ = Emitter::make(x, y, 100, 400);
  bounced = false;
}

void TeleballObject::input() {
  if (mouse::pressed(mouse::middle)) manual_burst();
}

void TeleballObject::step() {
  Super::step();
  part_particles_create_aware(x, y, pt_teleball_smoke, 1);
  depth = -y - 16;
  teleport_emitter.move(x, y);
  if (!global::game_freeze) teleball_timer += frame_units();
  if (teleball_timer > 90 || global::sequence_enabled) destroy();
}

void TeleballObject::destroyed() {
  global::partsystem.emit(x, y, pt_smoke, 10, color::maroon);
  global::partsystem.emit(x, y, pt_teleball_explosion_flame, 20);
  if (teleport_emitter) sound::play("sound_playerTeleball3");
}

void TeleballObject::clean_up() { own_emitter_.free(); }

void TeleballObject::manual_burst() {
  if (!global::sequence_enabled && !manual_burst_immune) destroy();
}

void TeleballObject::do_bounce(const Instance& other) {
  if (bounced) return;
  ricochet(other);
  sound::play_on(teleport_emitter, "sound_playerTeleball2");
  global::partsystem.emit(x, y, pt_teleball_explosion_flame, 20);
  global::partsystem.emit(x, y, pt_teleball_explosion_smoke, 10);
  bounced = true;
}

void TeleballObject::touch_wall(Instance& wall) { do_bounce(wall); }
