#pragma once

#include <string>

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
