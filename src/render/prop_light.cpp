#include "render/prop_light.h"

#include <unordered_map>

#include "player/hit.h"
#include "runtime/sprites.h"

// By the numbers of their owners.
static std::unordered_map<std::int64_t, const PropLight*>& shining() {
  static std::unordered_map<std::int64_t, const PropLight*> lights;
  return lights;
}

void PropLight::begin(const Instance& prop) {
  x = prop_x_ = prop.x;
  y = prop_y_ = prop.y;
  frame_number = sprites::frames(prop.sprite_index) - 1;
  if (is_destroyed) frame_current = frame_number;
  audio_emitter = Emitter::make(x, y, 100, 300, 1);
  prop_ = prop;
  owner_ = prop.id();
  shining()[owner_] = this;
}

PropLight::~PropLight() {
  audio_emitter.free();
  shining().erase(owner_);
}

void PropLight::go_along() {
  const Instance* prop = prop_.instance();
  if (!prop || (prop->x == prop_x_ && prop->y == prop_y_)) return;
  x += prop->x - prop_x_;
  y += prop->y - prop_y_;
  prop_x_ = prop->x;
  prop_y_ = prop->y;
  audio_emitter.move(prop_x_, prop_y_);
}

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

void PropLight::be_hit(Hit& hit) {
  if (hit.kind == Hit::teleball || hit.kind == Hit::shaft || hit.kind == Hit::gore) return;
  if (destroy_once() && hit.kind != Hit::blast) hit.stop();
}
