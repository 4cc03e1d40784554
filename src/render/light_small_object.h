#pragma once

#include "render/dev_lamps_object.h"

// Lamps that light a corner, in all their colours.

class LightSmallObject : public DevLampsObject {
  OBJECT(LightSmallObject, "obj_light_small", DevLampsObject)
  LightSmallObject() { glare_size = 0.25; }
};

class LightSmallBlueObject : public LightSmallObject {
  OBJECT(LightSmallBlueObject, "obj_light_small_blue", LightSmallObject)
  LightSmallBlueObject() { light_color = 0xff0000; }
};

class LightSmallDkredObject : public LightSmallObject {
  OBJECT(LightSmallDkredObject, "obj_light_small_dkred", LightSmallObject)
  LightSmallDkredObject() { light_color = 0x000080; }
};

class LightSmallLilacObject : public LightSmallObject {
  OBJECT(LightSmallLilacObject, "obj_light_small_lilac", LightSmallObject)
  LightSmallLilacObject() { light_color = 0xffcaca; }
};

class LightSmallOrangeObject : public LightSmallObject {
  OBJECT(LightSmallOrangeObject, "obj_light_small_orange", LightSmallObject)
  LightSmallOrangeObject() { light_color = 0x00c8ff; }
};
