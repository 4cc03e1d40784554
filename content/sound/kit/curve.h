// A value drawn through points over time: loudness, pitch, a filter's edge.
#pragma once

#include <initializer_list>
#include <vector>

namespace sound {

class Curve {
 public:
  struct Point {
    float seconds;
    float value;
  };

  Curve(float constant) : points_{{0.f, constant}} {}
  Curve(std::initializer_list<Point> points) : points_(points) {}
  explicit Curve(std::vector<Point> points) : points_(std::move(points)) {}

  float at(float seconds) const {
    if (seconds <= points_.front().seconds) return points_.front().value;
    for (std::size_t i = 1; i < points_.size(); ++i) {
      if (seconds < points_[i].seconds) {
        const Point& a = points_[i - 1];
        const Point& b = points_[i];
        return a.value + (b.value - a.value) * (seconds - a.seconds) / (b.seconds - a.seconds);
      }
    }
    return points_.back().value;
  }

  Curve times(float factor) const {
    Curve scaled = *this;
    for (Point& point : scaled.points_) point.value *= factor;
    return scaled;
  }

 private:
  std::vector<Point> points_;
};

}  // namespace sound
