#pragma once

#include "core/position.h"
#include "world/props/flame.h"
#include "world/props/illusionary_object.h"

// A torch on the wall.
class IllusionaryTorchBigFObject : public IllusionaryObject {
  OBJECT(IllusionaryTorchBigFObject, "obj_illusionary_torchBigF", IllusionaryObject)
  USABLE_PROP_WITH_FLAME

  Position flame_place;  // from its own

  IllusionaryTorchBigFObject() { depth_offset = -8; }

  void created() override {
    Super::created();
    torch.emplace(*this);
    torch->x = x + flame_place.x;
    torch->y = y + flame_place.y;
  }
};

class IllusionaryTorchBigLObject : public IllusionaryTorchBigFObject {
  OBJECT(IllusionaryTorchBigLObject, "obj_illusionary_torchBigL", IllusionaryTorchBigFObject)
  IllusionaryTorchBigLObject() { flame_place = {-4, 0}; }
};

class IllusionaryTorchBigRObject : public IllusionaryTorchBigFObject {
  OBJECT(IllusionaryTorchBigRObject, "obj_illusionary_torchBigR", IllusionaryTorchBigFObject)
  IllusionaryTorchBigRObject() { flame_place = {4, 0}; }
};

class IllusionaryTorchSmallFObject : public IllusionaryTorchBigFObject {
  OBJECT(IllusionaryTorchSmallFObject, "obj_illusionary_torchSmallF", IllusionaryTorchBigFObject)
  IllusionaryTorchSmallFObject() { flame_place = {0, -2}; }
};
