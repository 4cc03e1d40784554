#pragma once

#include <optional>

#include "core/position.h"
#include "newcore/character/material_object.h"
#include "newcore/character/wall_object.h"
#include "runtime/collision.h"
#include "world/walls/legacy_exit_solid.h"

// Things of the new core stand at a height `z` and reach up by their `height`. Two of them meet where they overlap in
// height, too; those that only touch don't.

// Would it meet something solid there? Boxes count, not shapes.
bool place_meeting_solid_z(const Instance& self, double x, double y);
bool place_meeting_solid(const Instance& self, double x, double y);  // at any height

bool is_within_height(const Instance& thing, double z);  // not at its very top or base

// What lies in the way between two places.
struct Line {
  double x1 = 0, y1 = 0, x2 = 0, y2 = 0;
  const Instance* without = nullptr;  // whoever looks
  const ObjectType* what = &Instance::type();
  collision::Shape shape = collision::Shape::box;
};
Instance* collision_line_solid_z(const Line& line, double height);  // the first; null when the line is free
Instance* collision_line_solid(const Line& line);

const WallObject* wall_at(const Instance& thing, double x, double y);  // as high as the thing flies

// Brings whoever got into something solid, or off the floor, to the nearest free place.
struct SolidExit {
  std::optional<Position> previous;  // where to go if there is none; at first where it was before this frame
  const ObjectType* zone = &MaterialObject::type();
  double limit = furthest_way_out();
};
void exit_solid(Instance& self, const SolidExit& search = {});
