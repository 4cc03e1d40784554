#include "entities/world/rotating_entity.h"

#include <cmath>

#include "core/game_time.h"
#include "core/globals_game.h"

RotatingEntity::RotatingEntity() {
  e_mask = "spr_dev_cycler";
  e_toggle = true;
}

void RotatingEntity::on_activate() {
  if (!accept_call()) return;
  fire();
  e_activated = !e_activated;
}

void RotatingEntity::end_step() {
  Super::end_step();
  if (global::game_freeze) return;
  take_shape();
  if (seen()) {
    e_sprite.animate();
    if (e_activated) spin();
  }
  if (!e_toggle && used()) entity_activate();
}

void RotatingEntity::spin() {
  e_sprite.angle = std::fmod(e_sprite.angle + frame_units() * e_rot_speed, 360);
  if (e_sprite.angle < 0) e_sprite.angle += 360;
}
