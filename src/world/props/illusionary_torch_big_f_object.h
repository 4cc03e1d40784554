/*
 * Hangs a burning torch on a wall prop and leaves lighting, burning and hits to its flame part.
 * The kinds below differ in where the flame sits, which created() reads once when it places the
 * torch.
 */
#pragma once

#include "core/kinds.h"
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
    // The offset is added to the prop's own position: with {-4, 0}, a prop at x 100 has its torch
    // at 96.
    torch.x = x + flame_place.x;
    torch.y = y + flame_place.y;
  }
  void step() override { flame.burn_on(*this); }
  TAKES_HITS { flame.be_hit(hit); }
};

KIND(IllusionaryTorchBigLObject, "obj_illusionary_torchBigL", IllusionaryTorchBigFObject, flame_place = {-4, 0})
KIND(IllusionaryTorchBigRObject, "obj_illusionary_torchBigR", IllusionaryTorchBigFObject, flame_place = {4, 0})
KIND(IllusionaryTorchSmallFObject, "obj_illusionary_torchSmallF", IllusionaryTorchBigFObject, flame_place = {0, -2})
