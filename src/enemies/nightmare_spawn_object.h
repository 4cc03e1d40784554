#pragma once

#include "runtime/instances.h"

// Something comes out of the floor. Maps and the console show it; its last picture stays.
class NightmareSpawnObject : public Instance {
  OBJECT(NightmareSpawnObject, "obj_NightmareSpawn", Instance)
  VARIABLE_NOT_SAVED(double, image_indexx, 0)
  VARIABLE_NOT_SAVED(double, image_lindexx, 666)

  NightmareSpawnObject() { image_speed = 0; }

  void created() override;
  void step() override;
  void draw() override;
};
