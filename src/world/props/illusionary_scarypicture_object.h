#pragma once

#include "runtime/numbers.h"
#include "runtime/sprites.h"
#include "world/props/illusionary_object.h"

// A painting, another one each time. In frame 4 the eyes glow.
class IllusionaryScarypictureObject : public IllusionaryObject {
  OBJECT(IllusionaryScarypictureObject, "obj_illusionary_scarypicture", IllusionaryObject)

  void created() override {
    Super::created();
    image_index = chance::whole(0, sprites::frames(sprite_index) - 1);
  }
};
