#pragma once

#include "player/pickable_object.h"

// A key that opens doors of its colour.
class KeyObject : public PickableObject {
  OBJECT(KeyObject, "obj_key", PickableObject)
};
