#pragma once

#include "core/cursor_name.h"
#include "world/props/flame.h"
#include "world/props/interact_usable_object.h"

// A torch on a stand.
class InteractTorchMansionBigObject : public InteractUsableObject {
  OBJECT(InteractTorchMansionBigObject, "obj_interact_torchMansionBig", InteractUsableObject)
  CURSOR_NAME(50)
  PART(Flame, flame)

  double height_of_flame = 7;

  InteractTorchMansionBigObject() {
    shadow_bottom = true;
    shadow_yoffset = 2;
    flame->color_light = 0xaff0ff;
  }

  void created() override {
    Super::created();
    flame.kindle(*this).y = y - height_of_flame;
  }
  void interaction_start() override { flame.light(); }
  void step() override {
    if (flame.burn()) interaction_check();
    show_frame(flame->frame_current);
  }
  TAKES_HITS { flame.be_hit(hit); }
};

class InteractDemonicTorchObject : public InteractTorchMansionBigObject {
  OBJECT(InteractDemonicTorchObject, "obj_interact_demonicTorch", InteractTorchMansionBigObject)

  InteractDemonicTorchObject() {
    height_of_flame = 2;
    flame->color_light = 12510356;
    flame->color_bloom = 2025140;
  }
};

class InteractTorchMetalObject : public InteractTorchMansionBigObject {
  OBJECT(InteractTorchMetalObject, "obj_interact_torchMetal", InteractTorchMansionBigObject)

  InteractTorchMetalObject() { flame->color_light = 51455; }
};

// A lamp for desks.
class InteractTableTorchObject : public InteractTorchMansionBigObject {
  OBJECT(InteractTableTorchObject, "obj_interact_tableTorch", InteractTorchMansionBigObject)
  CURSOR_NAME(43)

  InteractTableTorchObject() {
    depth_offset = 8;
    height_of_flame = 3;
    flame->color_bloom = 11530495;
    flame->sound = "sound_FX_candle";
  }
  COLLISION("obj_cycler_tableLibrary", touch_table) { depth = other.depth - 1; }
  COLLISION("obj_interact_tumba", touch_cabinet) { depth = other.depth - 1; }
};
