/*
 * Turns rows of characters into ground on a plan and finds the places that marks name. The
 * constructor settles a space for each character in `spaces_`, and marks borrow theirs from their
 * neighbours. `lay` reads that table later and spreads each character over its block of cells,
 * while `marked` works from the characters themselves. Whatever lies outside the drawing counts as
 * rock.
 */
#include "drawing.h"

#include <algorithm>
#include <stdexcept>

#include "ragged_edges.h"

Drawing::Drawing(std::vector<std::string> rows, int x, int y, int character_width, int character_height,
                 const Grounds& grounds)
    : rows_(std::move(rows)), x_(x), y_(y), wide_(character_width), high_(character_height), grounds_(grounds) {
  // Rows may differ in length: the longest sets the width, and `at` reads the rest of a shorter
  // one as rock.
  for (const std::string& row : rows_) columns_ = std::max(columns_, int(row.size()));
  spaces_.assign(rows_.size(), std::vector<int>(std::size_t(columns_), Plan::none));
  // The pass without low ground has to come first, since a mark keeps the first space it gets.
  find_ground_of_marks(false);
  find_ground_of_marks(true);
}

char Drawing::at(int column, int row) const {
  const bool drawn = row >= 0 && row < int(rows_.size()) && column >= 0 && column < int(rows_[std::size_t(row)].size());
  return drawn ? rows_[std::size_t(row)][std::size_t(column)] : '#';
}

bool Drawing::is_mark(int column, int row) const {
  const char character = at(column, row);
  return character != '#' && character != ' ' && !grounds_.contains(character);
}

// A mark lies on the ground beside it: on low ground only if there is no other.
void Drawing::find_ground_of_marks(bool low) {
  const auto space = [&](int column, int row) -> int& { return spaces_[std::size_t(row)][std::size_t(column)]; };
  const auto known = [&](int column, int row) {
    const bool inside = row >= 0 && row < int(rows_.size()) && column >= 0 && column < columns_;
    return inside ? space(column, row) : Plan::none;
  };
  for (int row = 0; row < int(rows_.size()); ++row)
    for (int column = 0; column < columns_; ++column)
      if (const auto ground = grounds_.find(at(column, row)); ground != grounds_.end() && ground->second.low == low)
        space(column, row) = ground->second.space;
  // Each round hands spaces on from neighbour to neighbour, so a mark amid other marks gets one
  // too. The first round that fills none ends the loop, and marks that touch no known ground stay
  // at Plan::none.
  for (bool found = true; found;) {
    found = false;
    for (int row = 0; row < int(rows_.size()); ++row)
      for (int column = 0; column < columns_; ++column) {
        if (!is_mark(column, row) || space(column, row) != Plan::none) continue;
        for (const auto& [dx, dy] : {std::pair{-1, 0}, {1, 0}, {0, -1}, {0, 1}})
          if (space(column, row) == Plan::none) space(column, row) = known(column + dx, row + dy);
        found = found || space(column, row) != Plan::none;
      }
  }
}

std::vector<Area> Drawing::marked(char mark, bool each) const {
  std::vector<Area> places;
  for (int row = 0; row < int(rows_.size()); ++row)
    for (int column = 0; column < columns_; ++column) {
      if (at(column, row) != mark || !is_mark(column, row)) continue;
      // A place begins at its upper left character and is measured along its first row and column.
      // With characters of 2 by 3 cells, a block of 3 by 2 equal marks is 6 by 6 cells.
      if (!each && (at(column - 1, row) == mark || at(column, row - 1) == mark)) continue;
      int across = 1, down = 1;
      while (!each && at(column + across, row) == mark) ++across;
      while (!each && at(column, row + down) == mark) ++down;
      places.push_back({x_ + column * wide_, y_ + row * high_, across * wide_, down * high_});
    }
  return places;
}

// Houses in the open keep their straight walls.
bool Drawing::is_built(const Plan& plan, int column, int row) const {
  // One space that isn't natural, among the character and its eight neighbours, is enough.
  for (int y = std::max(0, row - 1); y <= std::min(int(rows_.size()) - 1, row + 1); ++y)
    for (int x = std::max(0, column - 1); x <= std::min(columns_ - 1, column + 1); ++x)
      if (const int space = spaces_[std::size_t(y)][std::size_t(x)]; space != Plan::none)
        if (!plan.spaces[std::size_t(space)].natural()) return true;
  return false;
}

void Drawing::lay(Plan& plan, bool ragged) const {
  const Area area = this->area();
  // Checked before anything is laid, so a refused drawing leaves the plan as it was.
  if (!plan.inside(area.x, area.y) || !plan.inside(area.x + area.width - 1, area.y + area.height - 1))
    throw std::runtime_error("a drawing of " + std::to_string(area.width) + " by " + std::to_string(area.height) +
                             " cells reaches out of the map");
  Ground drawn{area.width, area.height, {}};
  std::vector<bool> stays;
  for (int y = 0; y < area.height; ++y)
    for (int x = 0; x < area.width; ++x) {
      const int column = x / wide_, row = y / high_;
      drawn.spaces.push_back(spaces_[std::size_t(row)][std::size_t(column)]);
      const bool built = is_built(plan, column, row);
      const bool rim = column == 0 || row == 0 || column == columns_ - 1 || row == int(rows_.size()) - 1;
      // Kept in step with `drawn.spaces`, one entry per cell. Flagged are the outermost
      // characters, built ones, marks and the four neighbours of a mark.
      stays.push_back(rim || built || is_mark(column, row) || is_mark(column - 1, row) || is_mark(column + 1, row) ||
                      is_mark(column, row - 1) || is_mark(column, row + 1));
    }
  const Ground ground = ragged ? ragged_edges(drawn, stays) : drawn;
  for (int y = 0; y < area.height; ++y)
    for (int x = 0; x < area.width; ++x) plan.lay({area.x + x, area.y + y, 1, 1}, ground.at(x, y));
}
