#pragma once

#include "core/kinds.h"
#include "world/props/hand_lit_flame.h"
#include "world/props/illusionary_object.h"

// A candle.
class IllusionaryCandleObject : public IllusionaryObject {
  OBJECT(IllusionaryCandleObject, "obj_illusionary_candle", IllusionaryObject)
  CURSOR_NAME(134)
  PART(HandLitFlame, flame)

  double height_of_flame = 6;

  IllusionaryCandleObject() {
    flame->color_bloom = 0xaff0ff;
    flame->sound = "sound_FX_candle";
  }

  void created() override {
    Super::created();
    flame.kindle(*this).y = y - height_of_flame;
  }
  void step() override { flame.burn_on(*this); }
  TAKES_HITS { flame.be_hit(hit); }
};

NAMED_KIND(135, IllusionaryDoubleCandleObject, "obj_illusionary_doubleCandle", IllusionaryCandleObject,
           height_of_flame = 4)
NAMED_KIND(133, IllusionaryLittleCandleObject, "obj_illusionary_littleCandle", IllusionaryCandleObject,
           height_of_flame = 2, depth_offset = 12)
