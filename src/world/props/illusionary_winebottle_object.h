#pragma once

#include "core/cursor_name.h"
#include "world/props/glass.h"
#include "world/props/illusionary_object.h"

class IllusionaryWinebottleObject : public IllusionaryObject {
  OBJECT(IllusionaryWinebottleObject, "obj_illusionary_winebottle", IllusionaryObject)
  CURSOR_NAME(47)
  VARIABLE(bool, destroyed, false)  // maps may break it
  Glass glass{*this, destroyed};

  void step() override { glass.fall(); }
  TAKES_HITS { glass.be_hit(hit); }
};
