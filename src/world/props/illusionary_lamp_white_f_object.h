#pragma once

#include "core/kinds.h"
#include "world/props/bulb.h"
#include "world/props/illusionary_object.h"

// A lamp on the wall.
class IllusionaryLampWhiteFObject : public IllusionaryObject {
  OBJECT(IllusionaryLampWhiteFObject, "obj_illusionary_lampWhiteF", IllusionaryObject)
  CURSOR_NAME(55)
  PART(Bulb, bulb)
  VARIABLE(bool, enabled, true)  // switched on

  double bulb_x = 0;  // from its place

  IllusionaryLampWhiteFObject() {
    depth_offset = -8;
    shine(color::white);
  }

  void shine(Color color) { bulb->color_light = bulb->color_bloom = color; }

  void created() override {
    Super::created();
    bulb.screw_in(*this).x = x + bulb_x;
  }
  void step() override {
    bulb.burn();
    image_index = bulb->frame_current;
  }
  TAKES_HITS { bulb.be_hit(hit); }
};

KIND(IllusionaryLampPinkFObject, "obj_illusionary_lampPinkF", IllusionaryLampWhiteFObject, shine(9881840))
KIND(IllusionaryLampPinkLObject, "obj_illusionary_lampPinkL", IllusionaryLampPinkFObject, bulb_x = 10)
KIND(IllusionaryLampPinkRObject, "obj_illusionary_lampPinkR", IllusionaryLampPinkFObject, bulb_x = -10)
KIND(IllusionaryLampPurpleFObject, "obj_illusionary_lampPurpleF", IllusionaryLampWhiteFObject, shine(2642150))

// Behind bars, as in works and mines.
KIND(IllusionaryLampCageFObject, "obj_illusionary_lampCageF", IllusionaryLampWhiteFObject, shine(4235519))
