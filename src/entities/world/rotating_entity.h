#pragma once

#include <cmath>

#include "core/cursor_name.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/variable_notes.h"
#include "entities/core/usable_entity.h"

// A picture that spins or stands still. It fires whenever that changes.
class RotatingEntity : public UsableEntity {
  OBJECT(RotatingEntity, "ent_rotating", UsableEntity)
  CURSOR_NAME(named_by_e_inspector)
  SHARED_FIELDS(target, assets_folder, sorting, picture, shadow, solidity, drawing_depth, inspector, use)
  SAVES_MAY_LACK("e_target")
  VARIABLE(double, e_rot_speed, 1)  // degrees a unit; below 0 the other way

  RotatingEntity() {
    e_mask = "spr_dev_cycler";
    e_toggle = true;
  }

  void end_step() override {
    Super::end_step();
    if (global::game_freeze) return;
    take_shape();
    if (seen()) {
      e_sprite.animate();
      if (e_activated) spin();
    }
    if (!e_toggle && used()) entity_activate();
  }

 protected:
  void on_activate() override {
    if (!accept_call()) return;
    fire();
    e_activated = !e_activated;
  }

 private:
  void spin() {
    e_sprite.angle = std::fmod(e_sprite.angle + frame_units() * e_rot_speed, 360);
    if (e_sprite.angle < 0) e_sprite.angle += 360;
  }
};
