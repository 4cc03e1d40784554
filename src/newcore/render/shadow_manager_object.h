#pragma once

#include "runtime/instance.h"

// Draws the shadows of a room of the new core, flat on the floor.
class ShadowManagerObject : public Instance {
  OBJECT(ShadowManagerObject, "obj_shadow_manager", Instance)
  void created() override;
  void draw() override;
};
