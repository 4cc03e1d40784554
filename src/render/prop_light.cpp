#include "render/prop_light.h"

#include <unordered_map>

#include "player/melee_projectile_object.h"
#include "runtime/sprites.h"

// By the numbers of their owners.
static std::unordered_map<std::int64_t, const PropLight*>& shining() {
  static std::unordered_map<std::int64_t, const PropLight*> lights;
  return lights;
}

PropLight::PropLight(const Instance& owner, Color light, Color bloom)
    : x(owner.x),
      y(owner.y),
      frame_number(sprites::frames(owner.sprite_index) - 1),
      color_light(light),
      color_bloom(bloom),
      audio_emitter(Emitter::make(x, y, 100, 300, 1)),
      owner_(owner.id()) {
  shining()[owner_] = this;
}

PropLight::~PropLight() { shining().erase(owner_); }

const PropLight* PropLight::of(const Instance& owner) {
  const auto found = shining().find(owner.id());
  return found == shining().end() ? nullptr : found->second;
}

bool PropLight::destroy_once() {
  if (is_destroyed) return false;
  destroy();
  is_destroyed = true;
  return true;
}

void PropLight::destroy_projectile(LegacyProjectileObject& projectile) {
  if (destroy_once() && !projectile.is<MeleeProjectileObject>()) projectile.collide();
}

void PropLight::clear() { audio_emitter.free(); }
