#pragma once

#include <string>

#include "world/props/cycler_object.h"

// Props that react to what happens near them.
class InteractObject : public CyclerObject {
  OBJECT(InteractObject, "obj_interact", CyclerObject)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
};
