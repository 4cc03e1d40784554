#pragma once

#include "render/dev_lamps_object.h"

// Lamps that light a room, in all their colours.

class LightBigObject : public DevLampsObject {
  OBJECT(LightBigObject, "obj_light_big", DevLampsObject)
};

class LightBigAquaObject : public LightBigObject {
  OBJECT(LightBigAquaObject, "obj_light_big_aqua", LightBigObject)
  LightBigAquaObject() { light_color = 0xead999; }
};

class LightBigBlueObject : public LightBigObject {
  OBJECT(LightBigBlueObject, "obj_light_big_blue", LightBigObject)
  LightBigBlueObject() { light_color = 0xd24b4b; }
};

class LightBigDkgrayObject : public LightBigObject {
  OBJECT(LightBigDkgrayObject, "obj_light_big_dkgray", LightBigObject)
  LightBigDkgrayObject() { light_color = 0x404040; }
};

class LightBigDkgreenObject : public LightBigObject {
  OBJECT(LightBigDkgreenObject, "obj_light_big_dkgreen", LightBigObject)
  LightBigDkgreenObject() { light_color = 0x008000; }
};

class LightBigDkredObject : public LightBigObject {
  OBJECT(LightBigDkredObject, "obj_light_big_dkred", LightBigObject)
  LightBigDkredObject() { light_color = 0x000080; }
};

class LightBigGreenObject : public LightBigObject {
  OBJECT(LightBigGreenObject, "obj_light_big_green", LightBigObject)
  LightBigGreenObject() { light_color = 0xbee494; }
};

class LightBigLilacObject : public LightBigObject {
  OBJECT(LightBigLilacObject, "obj_light_big_lilac", LightBigObject)
  LightBigLilacObject() { light_color = 0xffcaca; }
};

class LightBigOrangeObject : public LightBigObject {
  OBJECT(LightBigOrangeObject, "obj_light_big_orange", LightBigObject)
  LightBigOrangeObject() { light_color = 0x285dfa; }
};

class LightBigRedObject : public LightBigObject {
  OBJECT(LightBigRedObject, "obj_light_big_red", LightBigObject)
  LightBigRedObject() { light_color = 0x0000ff; }
};
