#pragma once

#include "runtime/assets/sprite_store.h"
#include "runtime/instance.h"

// The shape with which an instance touches, placed somewhere in the room.
class PlacedShape {
 public:
  PlacedShape(const Instance& instance, double x, double y);
  explicit PlacedShape(const Instance& instance) : PlacedShape(instance, instance.x, instance.y) {}

  const Box& box() const { return box_; }
  bool touches(double x, double y) const;  // a point of the room

  static bool overlap(const PlacedShape& a, const PlacedShape& b);
  bool overlaps(const Box& area) const;
  bool within(double x, double y, double radius) const;
  bool on_line(double x1, double y1, double x2, double y2) const;

 private:
  template <class Test>
  bool any_pixel(const Box& area, Test&& test) const;

  StoredSprite* sprite_;
  double frame_, x_, y_, xscale_, yscale_, cosine_ = 1, sine_ = 0;
  bool plain_;
  Box box_;
};

// The distance from the box to the point; 0 inside.
double collision_gap(const Box& box, double x, double y);

// Whether the line meets the box, and where it enters: 0 at its start, 1 at its end.
bool line_meets_box(double x1, double y1, double x2, double y2, const Box& box, double* entry = nullptr);
