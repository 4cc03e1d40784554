#pragma once

#include <array>
#include <cstdint>
#include <vector>

#include "save/saved_type.h"

// What the running room was made with, by its plan or its map, as it was before anything acted. A load makes the room
// again before it applies the save, so that only what has changed since then needs to be told.

struct Planned {
  InstanceRef thing;  // it may have gone, or turned into something else
  const ObjectType* type;
  double x, y, xscale, yscale;
  std::uint64_t number;  // made of its type and place: a plan that has grown keeps it

  std::array<double, look_count> looks;
  std::vector<Value> variables;  // those of its SavedType
  Record own;                    // what its type doesn't declare
};

namespace room_plan {

void note(const std::vector<const Instance*>& things);  // the oldest first

const std::vector<Planned>& all();
const Planned* of(const Instance& thing);  // null for who came later, or has become something else
const Planned* numbered(const Value& number);  // null if this plan knows none

// A thing that has just been made in its stead gets what the plan had given it, and takes its place.
void hand_on(const Planned& planned, Instance& successor);

// What no record of its kind tells: of a planned thing where it differs from the beginning, of any other all.
Record changes(const Instance& thing, const Planned* planned);
void apply(Instance& thing, const Record& changes);

}  // namespace room_plan
