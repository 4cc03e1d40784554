#pragma once

#include "runtime/instances.h"

// A patch of light of any shape: its own picture, thrown into the dark.
class Spotlight01Object : public Instance {
  OBJECT(Spotlight01Object, "obj_spotlight01", Instance)
  VARIABLE(int, light_color, 0xffffff)

  void draw() override {}
};
