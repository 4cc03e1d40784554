#pragma once

#include <optional>

#include "render/lamp.h"
#include "world/interact_object.h"

// A crystal that glows, and more so when it is broken.
class InteractCrystalBlueObject : public InteractObject {
  OBJECT(InteractCrystalBlueObject, "obj_interact_crystalBlue", InteractObject)

  std::optional<Lamp> lamp;

  void created() override {
    Super::created();
    lamp.emplace(*this);
    lamp->color_light = 0xead999;
    lamp->color_bloom = color::aqua;
  }
  void step() override {
    lamp->update();
    image_index = lamp->frame_current;
  }
  void clean_up() override {
    if (lamp) lamp->clear();
  }
};
