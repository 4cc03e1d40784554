#pragma once

#include <string>

#include "core/animation.h"
#include "runtime/sprites.h"
#include "world/props/cycler_object.h"

// Both ends of a portal whirl. A class for them to share, not an object type of its own.
class WhirlingPortal : public CyclerObject {
 public:
  WhirlingPortal() { depth_offset = 32; }

  void step() override {
    anim_loop(*this, 0.5, sprites::frames(sprite_index));
    shadow_frame = image_index;
  }
};

// Where portals lead.
class PortalOutObject : public WhirlingPortal {
  OBJECT(PortalOutObject, "obj_portalOut", CyclerObject)
  VARIABLE(std::string, e_name, "")
};
