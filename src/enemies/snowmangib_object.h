#pragma once

#include "enemies/gib_object.h"

// A piece of a snowman.
class SnowmangibObject : public GibObject {
  OBJECT(SnowmangibObject, "obj_snowmangib", GibObject)
  SnowmangibObject() { decals = "spr_snowmanDecals"; }
};
