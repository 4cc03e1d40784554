#pragma once

#include <cstddef>
#include <vector>

// The kinds of ground in a rectangle of cells; rock is `Plan::none`.
struct Ground {
  int columns, rows;
  std::vector<int> spaces;

  bool inside(int x, int y) const { return x >= 0 && y >= 0 && x < columns && y < rows; }
  int& at(int x, int y) { return spaces[std::size_t(y * columns + x)]; }
  int at(int x, int y) const { return spaces[std::size_t(y * columns + x)]; }
};

// Rock, shores and hedges don't run straight. Ways stay wide enough to be walked, rock thick enough to have a face, and
// cells that `stay` are as they were drawn.
Ground ragged_edges(const Ground& drawn, const std::vector<bool>& stay);
