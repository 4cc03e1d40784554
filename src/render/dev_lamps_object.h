#pragma once

#include <string>

#include "core/kinds.h"
#include "runtime/instances.h"

// A lamp that a level's maker puts where light shall come from. Only developers see it; players see its light. On
// lantern levels it is dark.
class DevLampsObject : public Instance {
  OBJECT(DevLampsObject, "obj_dev_lamps", Instance)
  VARIABLE(std::string, glare, "")  // the sprite of its glare, "" for none
  VARIABLE(double, glare_size, 0.5)
  VARIABLE(int, light_color, 0xffffff)
  VARIABLE(bool, lantern_immunity, false)  // it burns even where the lantern comes

  DevLampsObject() { visible = false; }
};

// One that a thing makes for itself. Who makes a map of the level leaves it to the thing.
template <class Lamp>
Lamp& create_own_lamp(const Instance& thing) {
  Lamp& lamp = create<Lamp>(thing.x, thing.y, thing.depth);
  lamp.set("e_temp_owner", &thing);
  return lamp;
}

// Of all sizes and colours: as small as a pilot light, for a corner, a room or a whole hall.
KIND(LightTinyObject, "obj_light_tiny", DevLampsObject, glare_size = 0.1)
KIND(LightSmallObject, "obj_light_small", DevLampsObject, glare_size = 0.25)
KIND(LightSmallBlueObject, "obj_light_small_blue", LightSmallObject, light_color = 0xff0000)
KIND(LightSmallDkredObject, "obj_light_small_dkred", LightSmallObject, light_color = 0x000080)
KIND(LightSmallLilacObject, "obj_light_small_lilac", LightSmallObject, light_color = 0xffcaca)
KIND(LightSmallOrangeObject, "obj_light_small_orange", LightSmallObject, light_color = 0x00c8ff)
KIND(LightBigObject, "obj_light_big", DevLampsObject)
KIND(LightBigAquaObject, "obj_light_big_aqua", LightBigObject, light_color = 0xead999)
KIND(LightBigBlueObject, "obj_light_big_blue", LightBigObject, light_color = 0xd24b4b)
KIND(LightBigDkgrayObject, "obj_light_big_dkgray", LightBigObject, light_color = 0x404040)
KIND(LightBigDkgreenObject, "obj_light_big_dkgreen", LightBigObject, light_color = 0x008000)
KIND(LightBigDkredObject, "obj_light_big_dkred", LightBigObject, light_color = 0x000080)
KIND(LightBigGreenObject, "obj_light_big_green", LightBigObject, light_color = 0xbee494)
KIND(LightBigLilacObject, "obj_light_big_lilac", LightBigObject, light_color = 0xffcaca)
KIND(LightBigOrangeObject, "obj_light_big_orange", LightBigObject, light_color = 0x285dfa)
KIND(LightBigRedObject, "obj_light_big_red", LightBigObject, light_color = 0x0000ff)
KIND(LightHugeObject, "obj_light_huge", DevLampsObject)
KIND(LightHugeGreenObject, "obj_light_huge_green", LightHugeObject, light_color = 0xbee494)  // is never switched off
