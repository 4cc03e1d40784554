#pragma once

#include "core/animation.h"
#include "core/kinds.h"
#include "runtime/sprites.h"
#include "world/props/cycler_object.h"

// A burning pentagram.
class CyclerPentaHellObject : public CyclerObject {
  OBJECT(CyclerPentaHellObject, "obj_cycler_pentaHell", CyclerObject)
  CURSOR_NAME(image_xscale > 2 ? nameless : 71)  // whoever stands in a huge one would never hear the end of it
  VARIABLE(int, col, 0x0000ff)  // its glow

  void step() override {
    anim_loop(*this, 0.5, sprites::frames(sprite_index));
    shadow_frame = image_index;
  }
};

NAMED_KIND(70, CyclerPentaSafeObject, "obj_cycler_pentaSafe", CyclerPentaHellObject, col = 11527920)
