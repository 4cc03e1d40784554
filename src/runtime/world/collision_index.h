#pragma once

#include <array>
#include <cstdint>
#include <vector>

#include "runtime/instance.h"

// Finds the instances near a place. Each lies in one cell of a grid that fits its size, by its centre; there is a
// grid for every size from 32 pixels up, so a room-sized zone costs no more than a shot.
//
// What nobody feels, like drops of blood, lies in grids of its own: thousands of them in one place cost only those
// who look for them.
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
    near_felt(area, visit);
    search(unfelt_, area, visit);
  }
  // Only those whose touch somebody has declared.
  template <class Visit>
  void near_felt(const Box& area, Visit&& visit) const {
    search(felt_, area, visit);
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
  using Grids = std::array<Grid, grid_count>;

  static void resize(Grids& grids, double room_width, double room_height);
  // Instances remember their cell's number, with that of its grid: those of unfelt_ count on from felt_.
  Grid& grid(int number) {
    return number < grid_count ? felt_[static_cast<std::size_t>(number)]
                               : unfelt_[static_cast<std::size_t>(number - grid_count)];
  }

  template <class Visit>
  static void search(const Grids& grids, const Box& area, Visit&& visit) {
    for (const Grid& grid : grids) {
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

  Grids felt_, unfelt_;
};
