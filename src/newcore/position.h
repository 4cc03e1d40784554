#pragma once

// A place in the room that something else may follow.
struct Position {
  double x = 0, y = 0;
};
