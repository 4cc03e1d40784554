#pragma once

// Covers GUI cells of 16 units with static, other in every frame, from frames `first` to `last` of the noise picture.
struct NoiseScreen {
  int left, top, columns, rows;
  int first, last;

  void draw() const;
};
