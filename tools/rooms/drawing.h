#pragma once

#include <functional>
#include <map>
#include <string>
#include <vector>

#include "plan.h"

// A block of characters that shows a level from above: rock, kinds of ground, and marks, which name places on it.
class Drawing {
 public:
  struct Kind {
    int space;
    bool low;
  };
  using Grounds = std::map<char, Kind>;

  // Characters of `grounds` are ground, "#" and blanks are rock, all others are marks.
  Drawing(std::vector<std::string> rows, int x, int y, int character_width, int character_height,
          const Grounds& grounds);

  Area area() const { return {x_, y_, columns_ * wide_, int(rows_.size()) * high_}; }
  // In cells. Equal marks side by side are one place, unless each is asked for.
  std::vector<Area> marked(char mark, bool each) const;
  void lay(Plan& plan, bool ragged) const;

 private:
  char at(int column, int row) const;
  bool is_mark(int column, int row) const;
  void find_ground_of_marks(bool low);
  bool is_built(const Plan& plan, int column, int row) const;

  std::vector<std::string> rows_;
  int x_, y_, wide_, high_, columns_ = 0;
  Grounds grounds_;
  std::vector<std::vector<int>> spaces_;  // by row and column
};
