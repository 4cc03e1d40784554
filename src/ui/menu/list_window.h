#pragma once

#include <algorithm>

// The part of a long list that is in sight. It follows the highlight.
struct ListWindow {
  static constexpr int rows = 16;
  int top = 0, down = 0;  // the rows in sight, and the first one below

  void show_beginning(int count) {
    top = 0;
    down = std::min(rows, count);
  }

  // After a row has gone.
  void keep_full(int count) {
    top = std::clamp(top - 1, 0, std::max(0, count - rows));
    down = std::min(top + rows, count);
  }

  // Answers where the highlight goes, around both ends.
  int follow(int highlight, int direction, int count) {
    const int next = highlight + direction;
    if (next >= count) {
      show_beginning(count);
      return 0;
    }
    if (next < 0) {
      top = std::max(0, count - rows);
      down = count;
      return count - 1;
    }
    const int slid = next >= down ? 1 : next < top ? -1 : 0;
    top += slid;
    down += slid;
    return next;
  }
};
