#pragma once

#include "core/cursor_name.h"
#include "core/position.h"
#include "world/props/flame.h"
#include "world/props/illusionary_object.h"
#include "world/props/use_check.h"

// A torch on the wall.
class IllusionaryTorchBigFObject : public IllusionaryObject {
  OBJECT(IllusionaryTorchBigFObject, "obj_illusionary_torchBigF", IllusionaryObject)
  CURSOR_NAME(50)
  VARIABLE(bool, destroyed, false)  // out; maps may begin with it, or put it out later
  Flame flame{destroyed};
  VARIABLE(double, interaction_distance, 12)
  VARIABLE(int, interaction_type, 10)

  Position flame_place;  // from its own

  IllusionaryTorchBigFObject() { depth_offset = -8; }

  void created() override {
    Super::created();
    Torch& torch = flame.kindle(*this);
    torch.x = x + flame_place.x;
    torch.y = y + flame_place.y;
  }
  void step() override {
    if (flame.burn() && used_by_player(*this, interaction_distance, interaction_type)) flame.light();
    image_index = flame->frame_current;
  }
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
