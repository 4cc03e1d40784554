#pragma once

#include <optional>

#include "render/torch.h"
#include "world/illusionary_object.h"

// A candle.
class IllusionaryCandleObject : public IllusionaryObject {
  OBJECT(IllusionaryCandleObject, "obj_illusionary_candle", IllusionaryObject)

  std::optional<Torch> torch;

  void created() override {
    Super::created();
    torch.emplace(*this);
    torch->y = y - 6;
    torch->color_bloom = 0xaff0ff;
    torch->sound = "sound_FX_candle";
  }
  void step() override {
    torch->update();
    image_index = torch->frame_current;
  }
  void clean_up() override {
    if (torch) torch->clear();
  }
};
