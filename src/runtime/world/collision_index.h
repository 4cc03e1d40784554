#pragma once

#include <cstdint>
#include <vector>

#include "runtime/instance.h"

// Finds the instances near a place. Each lies in one cell of a grid that fits its size, by its centre; there is a
// grid for every size from 32 pixels up, so a room-sized zone costs no more than a shot.
class CollisionIndex {
 public:
  void resize(double room_width, double room_height);
  void put(Instance& instance);     // new, or after it has moved
  void take_out(Instance& instance);

  struct Entry {
    Box box;  // the largest that it can touch with
    Instance* instance;
    std::uint32_t type;  // its place in the family tree
  };

  // Calls visit(entry) for each whose box touches the area, edges included.
  template <class Visit>
  void near(const Box& area, Visit&& visit) const {
    for (const Grid& grid : grids_) {
      if (grid.count == 0) continue;
      const double reach = grid.cell / 2;
      const int left = grid.column(area.left - reach), right = grid.column(area.right + reach);
      const int top = grid.row(area.top - reach), bottom = grid.row(area.bottom + reach);
      for (int row = top; row <= bottom; ++row)
        for (int column = left; column <= right; ++column)
          for (const Entry& entry : grid.cells[std::size_t(row) * grid.columns + column])
            if (entry.box.left <= area.right && entry.box.right >= area.left && entry.box.top <= area.bottom &&
                entry.box.bottom >= area.top)
              visit(entry);
    }
  }

 private:
  static constexpr int grid_count = 11;  // 32 up to 32768 pixels
  static constexpr double smallest_cell = 32;

  struct Grid {
    double cell = 0;
    int columns = 1, rows = 1;
    std::vector<std::vector<Entry>> cells;
    std::size_t count = 0;
    // What lies outside the room is kept in the cells at its edge.
    int column(double x) const { return held(x / cell, columns); }
    int row(double y) const { return held(y / cell, rows); }
    static int held(double cell, int count) {
      return !(cell > 0) ? 0 : cell >= count ? count - 1 : static_cast<int>(cell);
    }
  };
  Grid grids_[grid_count];
};
