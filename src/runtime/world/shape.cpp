#include "runtime/world/shape.h"

#include <algorithm>
#include <cmath>

#include "runtime/numbers.h"

PlacedShape::PlacedShape(const Instance& instance, double x, double y)
    : sprite_(sprite_store::find(instance.mask_index() ? instance.mask_index() : instance.sprite_index())),
      frame_(instance.image_index), x_(x), y_(y), xscale_(instance.image_xscale), yscale_(instance.image_yscale),
      plain_(true), box_(instance.box_at(x, y)) {
  if (!sprite_) return;
  const bool turned = std::fmod(instance.image_angle, 90) != 0;
  plain_ = sprite_->only_boxes() && !turned;
  if (!plain_) {
    cosine_ = offset_x(1, instance.image_angle);
    sine_ = -offset_y(1, instance.image_angle);
  }
}

bool PlacedShape::touches(double x, double y) const {
  if (!sprite_ || !box_.contains(x, y)) return false;
  if (plain_) return true;
  const double across = x - x_, down = y - y_;
  const double u = (across * cosine_ - down * sine_) / xscale_, v = (across * sine_ + down * cosine_) / yscale_;
  return sprite_->touches(frame_, u + sprite_->origin_x, v + sprite_->origin_y);
}

// Asks for the middle of every pixel of the room that lies in the area. Maps may make things larger than any room, or put
// them so far away that there is no next pixel: a thousand places across and down do for those.
template <class Test>
bool PlacedShape::any_pixel(const Box& area, Test&& test) const {
  const Box common{std::max(area.left, box_.left), std::max(area.top, box_.top), std::min(area.right, box_.right),
                   std::min(area.bottom, box_.bottom)};
  constexpr double most = 1024;
  const double left = std::floor(common.left) + 0.5, top = std::floor(common.top) + 0.5;
  const double across = std::max(1.0, (common.right - left) / most), down = std::max(1.0, (common.bottom - top) / most);
  for (int row = 0; row <= most && top + row * down < common.bottom; ++row)
    for (int column = 0; column <= most && left + column * across < common.right; ++column)
      if (const double x = left + column * across, y = top + row * down; touches(x, y) && test(x, y)) return true;
  return false;
}

bool PlacedShape::overlap(const PlacedShape& a, const PlacedShape& b) {
  if (a.box_.empty() || b.box_.empty() || !a.box_.overlaps(b.box_)) return false;
  if (a.plain_ && b.plain_) return true;
  return a.any_pixel(b.box_, [&](double x, double y) { return b.touches(x, y); });
}

bool PlacedShape::overlaps(const Box& area) const {
  if (box_.empty() || !box_.overlaps(area)) return false;
  return plain_ || any_pixel(area, [](double, double) { return true; });
}

bool PlacedShape::within(double x, double y, double radius) const {
  if (box_.empty() || collision_gap(box_, x, y) > radius) return false;
  return plain_ || any_pixel({x - radius, y - radius, x + radius, y + radius}, [&](double px, double py) {
           return (px - x) * (px - x) + (py - y) * (py - y) <= radius * radius;
         });
}

bool PlacedShape::on_line(double x1, double y1, double x2, double y2) const {
  double entry = 0;
  if (box_.empty() || !line_meets_box(x1, y1, x2, y2, box_, &entry)) return false;
  if (plain_) return true;
  const double length = std::max(std::abs(x2 - x1), std::abs(y2 - y1));
  for (double walked = std::floor(entry * length); walked <= length; ++walked) {
    const double part = length > 0 ? walked / length : 0;
    const double x = x1 + (x2 - x1) * part, y = y1 + (y2 - y1) * part;
    if (touches(x, y)) return true;
    if (part > entry && !box_.contains(x, y) && part - entry > 2 / length) break;
  }
  return false;
}

double collision_gap(const Box& box, double x, double y) {
  const double across = std::max({box.left - x, x - box.right, 0.0});
  const double down = std::max({box.top - y, y - box.bottom, 0.0});
  return std::hypot(across, down);
}

bool line_meets_box(double x1, double y1, double x2, double y2, const Box& box, double* entry) {
  double from = 0, to = 1;
  const double starts[2] = {x1, y1}, ways[2] = {x2 - x1, y2 - y1};
  const double lows[2] = {box.left, box.top}, highs[2] = {box.right, box.bottom};
  for (int axis = 0; axis < 2; ++axis) {
    if (ways[axis] == 0) {
      if (starts[axis] < lows[axis] || starts[axis] >= highs[axis]) return false;
      continue;
    }
    double near = (lows[axis] - starts[axis]) / ways[axis], far = (highs[axis] - starts[axis]) / ways[axis];
    if (near > far) std::swap(near, far);
    from = std::max(from, near);
    to = std::min(to, far);
  }
  if (entry) *entry = from;
  return from <= to;
}
