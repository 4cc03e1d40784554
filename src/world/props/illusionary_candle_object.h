#pragma once

#include "core/cursor_name.h"
#include "world/props/flame.h"
#include "world/props/illusionary_object.h"
#include "world/props/use_check.h"

// A candle.
class IllusionaryCandleObject : public IllusionaryObject {
  OBJECT(IllusionaryCandleObject, "obj_illusionary_candle", IllusionaryObject)
  CURSOR_NAME(134)
  VARIABLE(bool, destroyed, false)  // out; maps may begin with it, or put it out later
  Flame flame{destroyed};
  VARIABLE(double, interaction_distance, 12)
  VARIABLE(int, interaction_type, 10)

  double height_of_flame = 6;

  void created() override {
    Super::created();
    Torch& torch = flame.kindle(*this);
    torch.y = y - height_of_flame;
    torch.color_bloom = 0xaff0ff;
    torch.sound = "sound_FX_candle";
  }
  void step() override {
    if (flame.burn() && used_by_player(*this, interaction_distance, interaction_type)) flame.light();
    image_index = flame->frame_current;
  }
  TAKES_HITS { flame.be_hit(hit); }
};

class IllusionaryDoubleCandleObject : public IllusionaryCandleObject {
  OBJECT(IllusionaryDoubleCandleObject, "obj_illusionary_doubleCandle", IllusionaryCandleObject)
  CURSOR_NAME(135)
  IllusionaryDoubleCandleObject() { height_of_flame = 4; }
};

class IllusionaryLittleCandleObject : public IllusionaryCandleObject {
  OBJECT(IllusionaryLittleCandleObject, "obj_illusionary_littleCandle", IllusionaryCandleObject)
  CURSOR_NAME(133)
  IllusionaryLittleCandleObject() {
    height_of_flame = 2;
    depth_offset = 12;
  }
};
