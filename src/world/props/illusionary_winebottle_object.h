#pragma once

#include "world/props/glass.h"
#include "world/props/illusionary_object.h"

class IllusionaryWinebottleObject : public IllusionaryObject {
  OBJECT(IllusionaryWinebottleObject, "obj_illusionary_winebottle", IllusionaryObject)
  PROP_OF_GLASS

  void step() override { glass::fall(*this, destroyed); }
  COLLISION("obj_gib", touch_gib) { glass::take_piece(*this, destroyed, other); }
};
