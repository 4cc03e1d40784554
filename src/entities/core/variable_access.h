#pragma once

#include <string>

#include "entities/entity_object.h"
#include "runtime/variables.h"

// What entities write and read by a path ("torch.is_destroyed") and, in lists, by one or two indices.

// A first index below 0 with a second of 0 or more means one index.
struct ListPlace {
  ListPlace(int first, int second) : first(first < 0 ? second : first), second(first < 0 ? -1 : second) {}
  bool whole() const { return first < 0; }  // the variable itself
  int first, second;
};

// What can't be written is told of, in the entity's name, and left as it is.
void write_variable(const EntityObject& by, const variables::Holder& holder, const std::string& path,
                    const ListPlace& place, const Value& value);

// False when there is no such variable. An element that isn't there reads as -4.
bool read_variable(const EntityObject& by, const variables::Holder& holder, const std::string& path,
                   const ListPlace& place, Value& value);
