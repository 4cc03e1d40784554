#pragma once

#include <array>

#include "runtime/instances.h"
#include "runtime/sound.h"

// The floor under everybody's feet: what steps sound like.
class DevMaterialsObject : public Instance {
  OBJECT(DevMaterialsObject, "obj_dev_materials", Instance)

  std::array<Sound, 4> snd{"snd_step_stone1", "snd_step_stone2", "snd_step_stone3", "snd_step_stone4"};

  void draw() override {}  // a marker for map makers
};

#define FLOOR_MATERIAL(Class, floor)                                                                               \
  class Class : public DevMaterialsObject {                                                                        \
    OBJECT(Class, "obj_dev_materials_" floor, DevMaterialsObject)                                                  \
    Class() { snd = {"snd_step_" floor "1", "snd_step_" floor "2", "snd_step_" floor "3", "snd_step_" floor "4"}; } \
  };

FLOOR_MATERIAL(DevMaterialsWoodObject, "wood")
FLOOR_MATERIAL(DevMaterialsStoneObject, "stone")
FLOOR_MATERIAL(DevMaterialsTileObject, "tile")
FLOOR_MATERIAL(DevMaterialsCarpetObject, "carpet")
FLOOR_MATERIAL(DevMaterialsMetalObject, "metal")
FLOOR_MATERIAL(DevMaterialsEarthObject, "earth")
FLOOR_MATERIAL(DevMaterialsGrassObject, "grass")
FLOOR_MATERIAL(DevMaterialsSnowObject, "snow")
FLOOR_MATERIAL(DevMaterialsBogObject, "bog")

#undef FLOOR_MATERIAL
