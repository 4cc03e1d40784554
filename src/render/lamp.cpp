#include "render/lamp.h"

#include <algorithm>

#include "core/game_time.h"
#include "player/hit.h"
#include "player/weapon_projectile_object.h"
#include "runtime/collision.h"
#include "runtime/numbers.h"

void Lamp::update() {
  go_along();
  if (auto* projectile = collision::circle<WeaponProjectileObject>(x, y, 16)) {
    Hit hit(*projectile);
    be_hit(hit);
  }
  if (breaking()) frame_current = std::min(frame_current + 0.5 * world_units(), double(frame_number));
}

void Lamp::set_destroyed() {
  frame_current = frame_number;
  is_destroyed = true;
}

void Lamp::destroy() { sound::play_on(audio_emitter, chance::choose(sound)); }
