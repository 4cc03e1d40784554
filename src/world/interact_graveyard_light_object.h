#pragma once

#include <optional>

#include "render/lamp.h"
#include "world/interact_object.h"

// A lamp post.
class InteractGraveyardLightObject : public InteractObject {
  OBJECT(InteractGraveyardLightObject, "obj_interact_graveyardLight", InteractObject)

  std::optional<Lamp> lamp;

  void created() override {
    Super::created();
    lamp.emplace(*this);
    lamp->y = y - 27;
  }
  void step() override {
    lamp->update();
    image_index = lamp->frame_current;
  }
  void clean_up() override {
    if (lamp) lamp->clear();
  }
};
