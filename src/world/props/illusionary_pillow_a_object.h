#pragma once

#include "core/cursor_name.h"
#include "world/props/illusionary_object.h"

// A pillow on the floor. One can sit on it.
class IllusionaryPillowAObject : public IllusionaryObject {
  OBJECT(IllusionaryPillowAObject, "obj_illusionary_pillowA", IllusionaryObject)
  CURSOR_NAME(129)
};
