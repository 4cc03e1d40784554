#pragma once

#include <optional>

#include "render/torch.h"
#include "world/illusionary_object.h"

// A torch on the wall.
class IllusionaryTorchBigFObject : public IllusionaryObject {
  OBJECT(IllusionaryTorchBigFObject, "obj_illusionary_torchBigF", IllusionaryObject)

  std::optional<Torch> torch;

  void created() override {
    Super::created();
    torch.emplace(*this);
  }
  void step() override {
    torch->update();
    image_index = torch->frame_current;
  }
  void clean_up() override {
    if (torch) torch->clear();
  }
};
