#pragma once

#include <string>

#include "runtime/instances.h"

// What map makers wire their levels with. All map entities derive from it.
class EntityObject : public Instance {
  OBJECT(EntityObject, "obj_entity", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")

  // Sets up pictures and sounds from the fields; runs again when a saved game was applied.
  virtual void initialize() {}
};
