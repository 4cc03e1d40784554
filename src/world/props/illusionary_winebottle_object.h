/*
 * Makes a bottle out of a Glass part, which handles both its fall in each step and its hits.
 */
#pragma once

#include "core/cursor_name.h"
#include "world/props/glass.h"
#include "world/props/illusionary_object.h"

class IllusionaryWinebottleObject : public IllusionaryObject {
  OBJECT(IllusionaryWinebottleObject, "obj_illusionary_winebottle", IllusionaryObject)
  CURSOR_NAME(47)
  PART(Glass, glass)

  void step() override { glass.fall(*this); }
  TAKES_HITS { glass.be_hit(*this, hit); }
};
