/*
 * Puts a bulb on top of a post and shows the bulb's own frame as the picture of the whole lamp.
 * The other lamps change only the height, depth or colours.
 */
#pragma once

#include "core/kinds.h"
#include "world/props/bulb.h"
#include "world/props/interact_object.h"

// A lamp post.
class InteractGraveyardLightObject : public InteractObject {
  OBJECT(InteractGraveyardLightObject, "obj_interact_graveyardLight", InteractObject)
  CURSOR_NAME(69)
  PART(Bulb, bulb)

  double height_of_bulb = 27;

  InteractGraveyardLightObject() {
    shadow_bottom = true;
    depth_offset = 8;
  }

  void created() override {
    Super::created();
    // The bulb hangs above the foot of the post: with y 200 and a height of 27 it is at 173. The
    // height is read only here, so it must be set before.
    bulb.screw_in(*this).y = y - height_of_bulb;
  }
  void step() override {
    bulb.burn();
    image_index = bulb->frame_current;
  }
  TAKES_HITS { bulb.be_hit(hit); }
};

class InteractFactoryLampObject : public InteractGraveyardLightObject {
  OBJECT(InteractFactoryLampObject, "obj_interact_factoryLamp", InteractGraveyardLightObject)

  InteractFactoryLampObject() {
    height_of_bulb = 34;
    depth_offset = 0;
    bulb->color_light = 4235519;
    bulb->color_bloom = 8257535;
  }
};

NAMED_KIND(55, InteractAbelLampObject, "obj_interact_abelLamp", InteractGraveyardLightObject, height_of_bulb = 24)
