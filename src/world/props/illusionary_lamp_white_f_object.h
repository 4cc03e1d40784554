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

  Color color_of_light = color::white;
  double bulb_x = 0;  // from its place

  IllusionaryLampWhiteFObject() { depth_offset = -8; }

  void created() override {
    Super::created();
    Lamp& lamp = bulb.screw_in(*this);
    lamp.x = x + bulb_x;
    lamp.color_light = lamp.color_bloom = color_of_light;
  }
  void step() override {
    bulb.burn();
    image_index = bulb->frame_current;
  }
  TAKES_HITS { bulb.be_hit(hit); }
};

KIND(IllusionaryLampPinkFObject, "obj_illusionary_lampPinkF", IllusionaryLampWhiteFObject, color_of_light = 9881840)
KIND(IllusionaryLampPinkLObject, "obj_illusionary_lampPinkL", IllusionaryLampPinkFObject, bulb_x = 10)
KIND(IllusionaryLampPinkRObject, "obj_illusionary_lampPinkR", IllusionaryLampPinkFObject, bulb_x = -10)
KIND(IllusionaryLampPurpleFObject, "obj_illusionary_lampPurpleF", IllusionaryLampWhiteFObject, color_of_light = 2642150)

// Behind bars, as in works and mines.
KIND(IllusionaryLampCageFObject, "obj_illusionary_lampCageF", IllusionaryLampWhiteFObject, color_of_light = 4235519)
