#pragma once

#include "core/cursor_name.h"
#include "core/position.h"
#include "world/props/hand_lit_flame.h"
#include "world/props/illusionary_object.h"

// A torch on the wall.
class IllusionaryTorchBigFObject : public IllusionaryObject {
  OBJECT(IllusionaryTorchBigFObject, "obj_illusionary_torchBigF", IllusionaryObject)
  CURSOR_NAME(50)
  PART(HandLitFlame, flame)

  Position flame_place;  // from its own

  IllusionaryTorchBigFObject() { depth_offset = -8; }

  void created() override {
    Super::created();
    Torch& torch = flame.kindle(*this);
    torch.x = x + flame_place.x;
    torch.y = y + flame_place.y;
  }
  void step() override { flame.burn_on(*this); }
  TAKES_HITS { flame.be_hit(hit); }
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
