#pragma once

#include <string>

#include "runtime/instances.h"

// A soul that has left its body, to be saved or destroyed during sorcery.
class SoulObject : public Instance {
  OBJECT(SoulObject, "obj_soul", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(std::string, e_target, "")  // activated when it is saved or destroyed
  VARIABLE(bool, soulSaved, false)
  VARIABLE_NOT_SAVED(int, interaction_type, 5)  // the sign above it
};
