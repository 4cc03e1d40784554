#pragma once

#include "core/cursor_name.h"
#include "world/props/cycler_object.h"

// A chair at a table, seen from the front. One can sit on it.
class CyclerDiningChairFObject : public CyclerObject {
  OBJECT(CyclerDiningChairFObject, "obj_cycler_diningChairF", CyclerObject)
  CURSOR_NAME(54)
};
