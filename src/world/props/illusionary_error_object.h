#pragma once

#include <string>

#include "world/props/illusionary_object.h"

// Stands in a map for a type that doesn't exist.
class IllusionaryErrorObject : public IllusionaryObject {
  OBJECT(IllusionaryErrorObject, "obj_illusionary_error", IllusionaryObject)
  VARIABLE(std::string, original_name, "")  // the name that was asked for
};

// Makes one in the place of what should have been made there, because a property names it; and tells of it.
Instance& create_error(const Instance& by, const std::string& name, const std::string& property);
