#include "runtime/world/collision_index.h"

#include <algorithm>
#include <cmath>

#include "runtime/assets/sprite_store.h"
#include "runtime/world/world.h"

void CollisionIndex::resize(double room_width, double room_height) {
  resize(felt_, room_width, room_height);
  resize(unfelt_, room_width, room_height);
}

void CollisionIndex::resize(Grids& grids, double room_width, double room_height) {
  double cell = smallest_cell;
  for (Grid& grid : grids) {
    grid.cell = cell;
    grid.columns = static_cast<int>(std::clamp(std::ceil(room_width / cell), 1.0, 4096.0));
    grid.rows = static_cast<int>(std::clamp(std::ceil(room_height / cell), 1.0, 4096.0));
    grid.cells.assign(std::size_t(grid.columns) * grid.rows, {});
    grid.count = 0;
    cell *= 2;
  }
  // Whatever is larger than the last cell is found from everywhere.
  grids.back().columns = grids.back().rows = 1;
  grids.back().cells.assign(1, {});
}

namespace {
int grid_for(const Box& box, double smallest_cell, int grid_count) {
  const double size = std::max(box.width(), box.height());
  int grid = 0;
  while (grid < grid_count - 1 && size > smallest_cell * (1 << grid)) ++grid;
  return grid;
}
}  // namespace

void CollisionIndex::put(Instance& instance) {
  const Box box = instance.largest_box();
  const int number = grid_for(box, smallest_cell, grid_count) + (instance.object_type().felt() ? 0 : grid_count);
  Grid& grid = this->grid(number);
  if (grid.cells.empty()) resize(1, 1);
  const std::size_t cell = std::size_t(grid.row((box.top + box.bottom) / 2)) * grid.columns +
                           grid.column((box.left + box.right) / 2);
  const auto packed = static_cast<std::int32_t>(cell * 2 * grid_count + number);
  if (instance.cell_ == packed) {
    grid.cells[cell][instance.cell_position_].box = box;
    return;
  }
  take_out(instance);
  instance.cell_ = packed;
  instance.cell_position_ = static_cast<std::uint32_t>(grid.cells[cell].size());
  grid.cells[cell].push_back({box, &instance, instance.object_type().first()});
  ++grid.count;
}

void CollisionIndex::take_out(Instance& instance) {
  if (instance.cell_ < 0) return;
  Grid& grid = this->grid(instance.cell_ % (2 * grid_count));
  std::vector<Entry>& cell = grid.cells[static_cast<std::size_t>(instance.cell_ / (2 * grid_count))];
  Entry& last = cell.back();
  last.instance->cell_position_ = instance.cell_position_;
  cell[instance.cell_position_] = last;
  cell.pop_back();
  --grid.count;
  instance.cell_ = -1;
}
