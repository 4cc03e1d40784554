#include "surfaces.h"

#include <algorithm>
#include <cstdlib>

namespace {

constexpr int face_height = 3;  // cells from the foot of a wall to its top
constexpr int wilderness = 11;  // cells of open ground around what can be reached: as far as one sees

struct Look {
  int column, row;  // in the picture of a set; content/world/tiles.cpp tells their order
};

int plain(int x, int y) { return (x * 3 + y * 5) % 4; }

// Mostly plain, a detail here and there.
int variant(int x, int y) { return (x * 7 + y * 3 + x * y) % 13 == 0 ? 4 + (x + y) % 4 : plain(x, y); }

}  // namespace

Surfaces::Surfaces(const Plan& plan, const Manifest& manifest)
    : floor(plan.floor.size()),
      walls(plan.floor.size()),
      patches(plan.floor.size()),
      plan_(plan),
      manifest_(manifest),
      faces_(plan.floor.size()) {
  find_faces();
  for (int y = 0; y < plan.rows; ++y)
    for (int x = 0; x < plan.columns; ++x) draw_cell(x, y);
  const Area everywhere{0, 0, plan.columns, plan.rows};
  for (std::size_t number = 0; number < plan.spaces.size(); ++number)
    if (!plan.spaces[number].cover.empty())
      cover(patches, plan.spaces[number].cover, everywhere,
            [&](int x, int y) { return plan.space_at(x, y) == int(number); });
  for (const Patch& patch : plan.patches) {
    Cells& cells = patch.trail.empty() ? patches : trails.try_emplace(patch.tiles, plan.floor.size()).first->second;
    cover(cells, patch.tiles, patch.area, [&](int x, int y) { return patch.covers(x, y); });
  }
}

void Surfaces::find_faces() {
  for (int y = 0; y < plan_.rows; ++y)
    for (int x = 0; x < plan_.columns; ++x) {
      if (!plan_.is_floor(x, y) || space(x, y).wild()) continue;
      for (int row = 1; row <= face_height && plan_.inside(x, y - row) && !plan_.is_floor(x, y - row); ++row)
        faces_[at(x, y - row)] = row;
    }
}

bool Surfaces::near_floor(int x, int y) const {
  constexpr int thickness = 3;
  for (int dy = -thickness; dy <= thickness + face_height; ++dy)
    for (int dx = -thickness; dx <= thickness; ++dx)
      if (plan_.is_floor(x + dx, y + dy)) return true;
  return false;
}

const Space* Surfaces::nearest_space(int x, int y, int reach, bool wild) const {
  for (int distance = 1; distance <= reach; ++distance)
    for (int dy = -distance; dy <= distance; ++dy)
      for (int dx = -distance; dx <= distance; ++dx) {
        const bool at_that_distance = std::max(std::abs(dx), std::abs(dy)) == distance;
        if (!at_that_distance || !plan_.is_floor(x + dx, y + dy)) continue;
        if (const Space& found = space(x + dx, y + dy); found.wild() || !wild) return &found;
      }
  return nullptr;
}

// The wild ground that goes on here, out of reach: up to the walls of houses, which are a cell thick.
const Space* Surfaces::open_ground(int x, int y) const {
  const Space* nearest = nearest_space(x, y, wilderness);
  if (!nearest || nearest->wild()) return nearest;
  for (int dy = -1; dy <= face_height + 1; ++dy)
    for (int dx = -1; dx <= 1; ++dx)
      if (plan_.is_floor(x + dx, y + dy) && !space(x + dx, y + dy).wild()) return nullptr;
  return between_rooms(x, y) ? nullptr : nearest_space(x, y, wilderness, true);
}

// What lies between two rooms belongs to their house.
bool Surfaces::between_rooms(int x, int y) const {
  const auto room_towards = [&](int dx, int dy) {
    for (int distance = 1; distance <= wilderness; ++distance)
      if (plan_.is_floor(x + dx * distance, y + dy * distance))
        return !space(x + dx * distance, y + dy * distance).wild();
    return false;
  };
  return (room_towards(-1, 0) && room_towards(1, 0)) || (room_towards(0, -1) && room_towards(0, 1));
}

bool Surfaces::is_overgrown(int x, int y) const {
  return !plan_.is_floor(x, y) && face_row(x, y) == 0 && open_ground(x, y);
}

int Surfaces::cells_to_way_above(int x, int y) const {
  constexpr int highest_tree = 6;
  for (int cells = 1; cells <= highest_tree; ++cells)
    for (int column = x - 1; column <= x + 1; ++column)
      if (plan_.is_floor(column, y - cells)) return cells - (space(column, y - cells).wild() ? 1 : 3);
  return highest_tree;
}

int Surfaces::tile(const std::string& set, int column, int row) {
  const auto [found, added] = tilesets.try_emplace("spr_tiles_" + set, next_tile);
  const Picture& look = manifest_.picture(found->first);
  const int columns = look.width / cell;
  if (added) next_tile += columns * (look.height / cell);
  return found->second + row * columns + column;
}

void Surfaces::draw_cell(int x, int y) {
  if (plan_.is_floor(x, y)) {
    draw_floor(x, y);
  } else if (const int row = face_row(x, y)) {
    const bool left = face_row(x - 1, y) == 0, right = face_row(x + 1, y) == 0;
    const int column = left ? 4 : right ? 5 : (x * 5 + row) % 4;
    walls[at(x, y)] = tile("wall_" + space(x, y + row).wall, column, face_height - row);
  } else if (const Space* near = open_ground(x, y)) {
    floor[at(x, y)] = tile("floor_" + near->floor, variant(x, y), 0);
  } else {
    draw_top(x, y);
  }
}

// Walls above and to the left throw their shadow on it.
void Surfaces::draw_floor(int x, int y) {
  const Space& own = space(x, y);
  const bool below_wall = !own.wild() && !plan_.is_floor(x, y - 1);
  const bool beside_wall = !own.wild() && !plan_.is_floor(x - 1, y);
  const Look look = beside_wall ? Look{plain(x, y) + (below_wall ? 4 : 0), 2} : Look{variant(x, y), below_wall ? 1 : 0};
  floor[at(x, y)] = tile("floor_" + own.floor, look.column, look.row);
}

// The wall from above, with an edge wherever it ends.
void Surfaces::draw_top(int x, int y) {
  const bool north = !is_top(x, y - 1), south = !is_top(x, y + 1), west = !is_top(x - 1, y), east = !is_top(x + 1, y);
  Look look{7, 4};
  if (west && east)
    look = north && south ? Look{7, 3} : Look{5, north ? 3 : south ? 5 : 4};
  else if (north && south)
    look = {6, west ? 3 : east ? 5 : 4};
  else if (north || south || west || east)
    look = {west ? 0 : east ? 2 : 1, north ? 3 : south ? 5 : 4};
  else if (!is_top(x + 1, y + 1))
    look = {4, 4};
  else if (!is_top(x - 1, y + 1))
    look = {3, 4};
  else if (!is_top(x + 1, y - 1))
    look = {4, 3};
  else if (!is_top(x - 1, y - 1))
    look = {3, 3};
  else if (!near_floor(x, y))
    return;
  for (int reach = 1; reach < 12; ++reach)
    if (const Space* near = nearest_space(x, y, reach); near && !near->wild()) {
      walls[at(x, y)] = tile("wall_" + near->wall, look.column, look.row);
      return;
    }
}

// A carpet, a path or a pond, with an edge wherever it ends.
template <class Belongs>
void Surfaces::cover(Cells& cells, const std::string& tiles, const Area& area, const Belongs& belongs) {
  const auto covered = [&](int x, int y) {
    const bool inside = x >= area.x && y >= area.y && x < area.x + area.width && y < area.y + area.height;
    return inside && belongs(x, y);
  };
  const auto part = [](bool before, bool after) { return before ? (after ? 1 : 2) : after ? 0 : 3; };
  const auto look = [&](int x, int y) -> Look {
    const Look edge{part(covered(x - 1, y), covered(x + 1, y)), part(covered(x, y - 1), covered(x, y + 1))};
    if (edge.column != 1 || edge.row != 1) return edge;
    constexpr int inner_corners = 4;
    for (int corner = 0; corner < 4; ++corner)
      if (!covered(x + (corner % 2 == 0 ? 1 : -1), y + (corner < 2 ? 1 : -1))) return {corner, inner_corners};
    return edge;
  };
  for (int y = area.y; y < area.y + area.height; ++y)
    for (int x = area.x; x < area.x + area.width; ++x)
      if (covered(x, y)) cells.at(at(x, y)) = tile(tiles, look(x, y).column, look(x, y).row);
}
