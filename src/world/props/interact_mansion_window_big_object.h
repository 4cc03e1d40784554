#pragma once

#include "core/cursor_name.h"
#include "entities/core/companion_wall.h"
#include "world/props/glass.h"
#include "world/props/interact_object.h"

// A window down to the floor. One can't walk through it until it is broken.
class InteractMansionWindowBigObject : public InteractObject {
  OBJECT(InteractMansionWindowBigObject, "obj_interact_mansionWindowBig", InteractObject)
  CURSOR_NAME(40)
  PART(Glass, glass)

  InteractMansionWindowBigObject() { shadow_enable = false; }

  void begin_step() override { entity_solid_init(*this, glass.destroyed ? 0 : 1, depth, wall_); }
  void step() override { glass.fall(*this); }
  void clean_up() override { entity_solid_init(*this, 0, depth, wall_); }
  TAKES_HITS { glass.be_hit(*this, hit); }

 private:
  InstanceRef wall_;
};
