#pragma once

#include "world/cycler_object.h"

// A burning pentagram.
class CyclerPentaHellObject : public CyclerObject {
  OBJECT(CyclerPentaHellObject, "obj_cycler_pentaHell", CyclerObject)
  VARIABLE(int, col, 0x0000ff)  // its glow
};
