#pragma once

#include "world/props/bulb.h"
#include "world/props/interact_object.h"

// A lamp post.
class InteractGraveyardLightObject : public InteractObject {
  OBJECT(InteractGraveyardLightObject, "obj_interact_graveyardLight", InteractObject)
  PROP_WITH_BULB

  double height_of_bulb = 27;

  InteractGraveyardLightObject() {
    shadow_bottom = true;
    depth_offset = 8;
  }

  void created() override {
    Super::created();
    lamp.emplace(*this);
    lamp->y = y - height_of_bulb;
  }
  void step() override {
    bulb::burn(*lamp, destroyed);
    image_index = lamp->frame_current;
  }
};

class InteractFactoryLampObject : public InteractGraveyardLightObject {
  OBJECT(InteractFactoryLampObject, "obj_interact_factoryLamp", InteractGraveyardLightObject)

  InteractFactoryLampObject() {
    height_of_bulb = 34;
    depth_offset = 0;
  }

  void created() override {
    Super::created();
    lamp->color_light = 4235519;
    lamp->color_bloom = 8257535;
  }
};

class InteractAbelLampObject : public InteractGraveyardLightObject {
  OBJECT(InteractAbelLampObject, "obj_interact_abelLamp", InteractGraveyardLightObject)
  InteractAbelLampObject() { height_of_bulb = 24; }
};
