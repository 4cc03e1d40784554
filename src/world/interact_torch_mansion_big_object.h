#pragma once

#include <optional>

#include "render/torch.h"
#include "world/interact_usable_object.h"

// A torch on a stand.
class InteractTorchMansionBigObject : public InteractUsableObject {
  OBJECT(InteractTorchMansionBigObject, "obj_interact_torchMansionBig", InteractUsableObject)

  std::optional<Torch> torch;

  void created() override {
    Super::created();
    torch.emplace(*this);
    torch->y = y - 7;
    torch->color_light = 0xaff0ff;
  }
  void step() override {
    torch->update();
    image_index = torch->frame_current;
  }
  void clean_up() override {
    if (torch) torch->clear();
  }
};
