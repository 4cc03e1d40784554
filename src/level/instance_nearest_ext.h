#pragma once

#include "runtime/instances.h"

// The instance of a kind that is nearest to another one, which may count itself. Null when there is none.
inline Instance* instance_nearest_ext(const ObjectType& kind, const Instance& from, bool exclude_self) {
  return nearest(kind, from.x, from.y, 0, exclude_self ? &from : nullptr);
}
