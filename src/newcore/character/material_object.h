#pragma once

#include <string>

#include "runtime/instances.h"

// The floor that characters can stand on, and what it is made of.
class MaterialObject : public Instance {
  OBJECT(MaterialObject, "obj_material", Instance)
  VARIABLE(std::string, material_name, "")  // whose steps are heard; without one they are silent

  MaterialObject() { visible = false; }
};
