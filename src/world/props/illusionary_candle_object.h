#pragma once

#include "world/props/flame.h"
#include "world/props/illusionary_object.h"

// A candle.
class IllusionaryCandleObject : public IllusionaryObject {
  OBJECT(IllusionaryCandleObject, "obj_illusionary_candle", IllusionaryObject)
  USABLE_PROP_WITH_FLAME

  double height_of_flame = 6;

  void created() override {
    Super::created();
    torch.emplace(*this);
    torch->y = y - height_of_flame;
    torch->color_bloom = 0xaff0ff;
    torch->sound = "sound_FX_candle";
  }
};

class IllusionaryDoubleCandleObject : public IllusionaryCandleObject {
  OBJECT(IllusionaryDoubleCandleObject, "obj_illusionary_doubleCandle", IllusionaryCandleObject)
  IllusionaryDoubleCandleObject() { height_of_flame = 4; }
};

class IllusionaryLittleCandleObject : public IllusionaryCandleObject {
  OBJECT(IllusionaryLittleCandleObject, "obj_illusionary_littleCandle", IllusionaryCandleObject)
  IllusionaryLittleCandleObject() {
    height_of_flame = 2;
    depth_offset = 12;
  }
};
