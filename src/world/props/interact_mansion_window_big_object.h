#pragma once

#include "entities/core/companion_wall.h"
#include "world/props/glass.h"
#include "world/props/interact_object.h"

// A window down to the floor. One can't walk through it until it is broken.
class InteractMansionWindowBigObject : public InteractObject {
  OBJECT(InteractMansionWindowBigObject, "obj_interact_mansionWindowBig", InteractObject)
  PROP_OF_GLASS

  InteractMansionWindowBigObject() { shadow_enable = false; }

  void begin_step() override { entity_solid_init(*this, destroyed ? 0 : 1, depth, wall_); }
  void step() override { glass::fall(*this, destroyed); }
  void clean_up() override { entity_solid_init(*this, 0, depth, wall_); }
  COLLISION("obj_gib", touch_gib) { glass::take_piece(*this, destroyed, other); }

 private:
  InstanceRef wall_;
};
