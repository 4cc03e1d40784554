#pragma once

#include <algorithm>
#include <optional>

#include "core/position.h"
#include "runtime/room.h"
#include "world/walls/walls.h"
#include "world/ways/checkbox_object.h"

// How far one looks for a free place. A player's map may be a million pixels wide.
inline double furthest_way_out() { return std::min(room::width() + room::height(), 20'000.0); }

// What a push-out looks for, and where it leads when it finds nothing.
struct ExitSolid {
  const Instance* body = nullptr;     // one more thing to keep clear of: whom it has run into
  std::optional<Position> previous;   // the way back in a room without zones; else where the frame began
  const ObjectType& obstacle = SolidstructureObject::type();
  const ObjectType& zone = CheckboxObject::type();
  double limit = furthest_way_out();
};

// Moves an instance to the nearest place inside a playable zone where it stands in nothing solid:
//
//   legacy_exit_solid(*this);                    // out of walls
//   legacy_exit_solid(*this, {.body = &other});  // and out of the other
void legacy_exit_solid(Instance& self, const ExitSolid& search = {});

// The same from another point. Answers where the instance ended; it stays there.
Position legacy_exit_solid_position(Instance& self, double x, double y, const ExitSolid& search = {});

// Where one looks for a free place, and how the log calls a place.
inline constexpr Position ways_out[] = {{1, 0}, {-1, 0}, {0, -1}, {0, 1}, {1, -1}, {-1, -1}, {1, 1}, {-1, 1}};
std::string place_text(const Position& place);
