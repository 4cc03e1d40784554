#pragma once

// A place in the room or on the screen.
struct Position {
  double x = 0, y = 0;
};
