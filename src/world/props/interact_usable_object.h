#pragma once

#include "world/props/interact_object.h"
#include "world/props/use_check.h"

// Props that the player can use.
class InteractUsableObject : public InteractObject {
  OBJECT(InteractUsableObject, "obj_interact_usable", InteractObject)
  VARIABLE(double, interaction_distance, 12)  // between the boxes of both
  VARIABLE(int, interaction_type, 10)         // the marker that invites

  virtual void interaction_start() {}
  void interaction_check() {
    if (used_by_player(*this, interaction_distance, interaction_type)) interaction_start();
  }
  void step() override { interaction_check(); }
};
