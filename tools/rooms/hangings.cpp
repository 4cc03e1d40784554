/*
 * Checks that things meant for walls have one, and words a complaint for each that doesn't.
 * `badly_hung` goes through the plan's things and what they contain, and asks `Walls::fault_of`
 * about each one; an empty answer means no fault. Types are told apart by name alone, and
 * `Surfaces` says which cells are the face of a wall.
 */
#include "hangings.h"

#include <algorithm>
#include <set>

#include "surfaces.h"

namespace {

// Candles stand as well, wherever nobody passes.
bool is_candle(const std::string& type) { return type == "obj_illusionary_candle"; }
bool is_torch(const std::string& type) { return type.starts_with("obj_illusionary_torch"); }
bool hangs(const std::string& type) {
  static const std::set<std::string> others{"obj_cycler_kitchenWallTumbaA", "obj_illusionary_scarypicture", "obj_window"};
  return is_torch(type) || type.starts_with("obj_illusionary_lamp") || type.starts_with("obj_illusionary_wall") ||
         others.contains(type);
}

// On a wall that runs up and down.
bool hangs_sideways(const std::string& type) {
  return (is_torch(type) || type.starts_with("obj_illusionary_lamp")) && (type.ends_with('L') || type.ends_with('R'));
}

// Keeps references to the plan and the manifest, so both have to outlive it.
class Walls {
 public:
  Walls(const Plan& plan, const Manifest& manifest) : plan_(plan), manifest_(manifest), surfaces_(plan, manifest) {}

  std::string fault_of(const Thing& thing) const {
    if (!hangs(thing.type) && !is_candle(thing.type)) return {};
    const Picture& look = manifest_.picture(picture_of(thing, manifest_));
    const int row = int(thing.y) / cell;
    // A candle over floor is judged by openings alone and never gets to the tests for walls below.
    if (is_candle(thing.type) && plan_.is_floor(int(thing.x) / cell, row))
      return stands_in_a_way(thing) ? "stands in a way" : "";
    // Sideways lamps and torches leave here, because they hang over a floor cell and would fail
    // the test for a wall behind them.
    if (hangs_sideways(thing.type)) return is_beside_wall(thing, row) ? "" : "has no wall beside it";
    if (!has_wall_behind(thing, look, row)) return "has no wall behind it";
    // The gap must stay below `arm`: with the foot of the wall at 96, a lower edge at 85 leaves 11
    // and passes, while 84 leaves 12 and is refused.
    if ((is_torch(thing.type) || is_candle(thing.type)) && foot_of_wall(thing, row) - lower_edge(thing, look) >= arm)
      return "hangs too high to be lit";
    return {};
  }

 private:
  static constexpr int arm = 12;  // the game's reach for a flame, from the foot of the wall

  bool stands_in_a_way(const Thing& thing) const {
    return std::ranges::any_of(plan_.openings, [&](const Area& opening) {
      const int column = int(thing.x) / cell - opening.x, row = int(thing.y) / cell - opening.y;
      return column >= 0 && row >= 0 && column < opening.width && row < opening.height;
    });
  }
  bool has_wall_behind(const Thing& thing, const Picture& look, int row) const {
    constexpr int frame = 3;  // may stand out over a corner
    // A picture 20 wide with its origin at 10, placed at x 100, is tested from 93 to 107. Each
    // column of cells that this span touches must be a face.
    const double left = thing.x - look.origin_x + frame, right = left + look.width - 2 * frame;
    for (int column = int(left) / cell; column <= int(right) / cell; ++column)
      if (!surfaces_.is_face(column, row)) return false;
    return true;
  }
  bool is_beside_wall(const Thing& thing, int row) const {
    const int column = int(thing.x) / cell;
    // The thing's own cell must be floor, and the cell to its left or right must not be.
    return plan_.is_floor(column, row) && (!plan_.is_floor(column - 1, row) || !plan_.is_floor(column + 1, row));
  }
  int foot_of_wall(const Thing& thing, int row) const {
    while (surfaces_.is_face(int(thing.x) / cell, row)) ++row;
    // The top of the first row below the face, in the same units as the thing's y.
    return row * cell;
  }
  static double lower_edge(const Thing& thing, const Picture& look) { return thing.y - look.origin_y + look.height; }

  const Plan& plan_;
  const Manifest& manifest_;
  Surfaces surfaces_;
};

}  // namespace

std::vector<std::string> badly_hung(const Plan& plan, const Manifest& manifest) {
  const Walls walls(plan, manifest);
  std::vector<std::string> found;
  for (const Thing& thing : with_contents(plan.things))
    if (const std::string fault = walls.fault_of(thing); !fault.empty())
      found.push_back(thing.type + " at " + std::to_string(int(thing.x)) + ", " + std::to_string(int(thing.y)) + ' ' +
                      fault);
  return found;
}
