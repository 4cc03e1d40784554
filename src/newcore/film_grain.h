/*
 * Keeps whether the grain is coloured and how opaque it is.
 */
#pragma once

// Grain over the picture.
class FilmGrain {
 public:
  FilmGrain(bool colored, double opacity) : colored(colored), opacity(opacity) {}
  void update(double) {}
  void draw_gui() {}
  void clear() {}

  bool colored;
  double opacity;
};
