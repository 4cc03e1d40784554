#pragma once

#include <optional>

#include "render/lamp.h"
#include "world/illusionary_object.h"

// A lamp on the wall.
class IllusionaryLampWhiteFObject : public IllusionaryObject {
  OBJECT(IllusionaryLampWhiteFObject, "obj_illusionary_lampWhiteF", IllusionaryObject)
  VARIABLE(bool, enabled, true)  // switched on

  std::optional<Lamp> lamp;

  void created() override {
    Super::created();
    lamp.emplace(*this);
    lamp->color_light = lamp->color_bloom = color::white;
  }
  void step() override {
    lamp->update();
    image_index = lamp->frame_current;
  }
  void clean_up() override {
    if (lamp) lamp->clear();
  }
};
