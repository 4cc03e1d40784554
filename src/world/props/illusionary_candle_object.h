#pragma once

#include "core/cursor_name.h"
#include "world/props/hand_lit_flame.h"
#include "world/props/illusionary_object.h"

// A candle.
class IllusionaryCandleObject : public IllusionaryObject {
  OBJECT(IllusionaryCandleObject, "obj_illusionary_candle", IllusionaryObject)
  CURSOR_NAME(134)
  PART(HandLitFlame, flame)

  double height_of_flame = 6;

  void created() override {
    Super::created();
    Torch& torch = flame.kindle(*this);
    torch.y = y - height_of_flame;
    torch.color_bloom = 0xaff0ff;
    torch.sound = "sound_FX_candle";
  }
  void step() override { flame.burn_on(*this); }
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
