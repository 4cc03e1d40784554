#pragma once

#include "core/cursor_name.h"
#include "core/game_time.h"
#include "world/props/cycler_object.h"

// A Christmas tree with lights in five colours.
class CyclerChristmastreeBigObject : public CyclerObject {
  OBJECT(CyclerChristmastreeBigObject, "obj_cycler_christmastree_big", CyclerObject)
  CURSOR_NAME(73)
  VARIABLE(double, lt, 0)  // which of them burn
  VARIABLE(ListRef, col, std::make_shared<List>(List{4845011, 3427828, 14197307, 3588851, 15309552}))

  void step() override {
    if ((lt += 0.05 * world_units()) > 4) lt = 0;
  }
};
