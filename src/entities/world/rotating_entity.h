#pragma once

#include "core/cursor_name.h"
#include "core/variable_notes.h"
#include "entities/core/usable_entity.h"

// A picture that spins or stands still. It fires whenever that changes.
class RotatingEntity : public UsableEntity {
  OBJECT(RotatingEntity, "ent_rotating", UsableEntity)
  CURSOR_NAME(named_by_e_inspector)
  SHARED_FIELDS(target, assets_folder, sorting, picture, shadow, solidity, drawing_depth, inspector, use)
  SAVES_MAY_LACK("e_target")
  VARIABLE(double, e_rot_speed, 1)  // degrees a unit; below 0 the other way

  RotatingEntity();
  void end_step() override;

 protected:
  void on_activate() override;

 private:
  void spin();
};
