#pragma once

#include "enemies/gib_object.h"
#include "runtime/numbers.h"

// A piece of a snowman.
class SnowmangibObject : public GibObject {
  OBJECT(SnowmangibObject, "obj_snowmangib", GibObject)
  SnowmangibObject() { decals = "spr_snowmanDecals"; }

  void created() override {
    const double body = image_xscale;
    Super::created();
    image_xscale = body * chance::real(0.5, 1);
  }
};
