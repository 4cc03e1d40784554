#pragma once
#include "canvas.h"

#include <limits>
#include <map>
#include <vector>

namespace kit {

// Space of a sculpture: x to its left hand as the viewer sees it in front view, y up, z forward,
// towards the viewer in front view. One unit is one pixel.
struct Vec {
  double x = 0, y = 0, z = 0;
  Vec operator+(Vec o) const { return {x + o.x, y + o.y, z + o.z}; }
  Vec operator-(Vec o) const { return {x - o.x, y - o.y, z - o.z}; }
  Vec operator*(double s) const { return {x * s, y * s, z * s}; }
};

inline Vec mix(Vec a, Vec b, double share) { return a + (b - a) * share; }
Vec turned_x(Vec v, double degrees);  // nods: the front goes up
Vec turned_y(Vec v, double degrees);  // turns on the spot: the front goes to x
Vec turned_z(Vec v, double degrees);  // rolls to the side: the top goes to -x

// From where a sculpture is seen. Yaw 0 sees its front, 90 sees it walk to the right, 180 its back,
// 270 sees it walk to the left.
struct View {
  double yaw = 0;
  double tilt = 18;  // how far the viewer looks down
  double scale = 1;
  double rise = 1;             // below 1 presses heights together
  double x = 16, ground = 31;  // where the sculpture's (0, 0, 0) lies in the picture
};

inline constexpr double front = 0, right = 90, back = 180, left = 270;

// What one look at a sculpture shows in each pixel.
struct Look {
  struct Pixel {
    int part = -1;
    double depth = -std::numeric_limits<double>::infinity();  // larger is nearer
    Vec normal;
  };
  int width = 0, height = 0;
  std::vector<Pixel> pixels;

  const Pixel& at(int x, int y) const {
    static const Pixel nothing;
    return x < 0 || y < 0 || x >= width || y >= height ? nothing : pixels[std::size_t(y * width + x)];
  }
  double light(int x, int y) const;
  // Lies a much nearer surface beside this pixel? Such edges part a leg from the belly behind it.
  bool contour(int x, int y, double gap = 2.2) const;
};

// A body put together from balls. It turns, bends and falls freely, and every facing, every frame
// of a walk or a death is one more look at it.
class Sculpture {
 public:
  void ball(Vec centre, double radius, int part) { balls_.push_back({centre, radius, part}); }
  void limb(Vec from, Vec to, double from_radius, double to_radius, int part);
  void sheet(Vec a, Vec b, Vec c, double thickness, int part);  // a triangle of cloth or skin
  void add(const Sculpture& other) { balls_.insert(balls_.end(), other.balls_.begin(), other.balls_.end()); }

  template <class Change>
  void move(const Change& change) {
    for (Ball& ball : balls_) ball.centre = change(ball.centre);
  }
  double lowest() const;
  std::pair<double, double> rows(const View& view) const;  // the highest and the lowest it reaches in the picture
  Sculpture only(std::initializer_list<int> parts) const;

  Look look(const View& view, int width, int height) const;

 private:
  struct Ball {
    Vec centre;
    double radius;
    int part;
  };
  std::vector<Ball> balls_;
};

// Where a point of a sculpture falls in the picture; z is its depth.
Vec project(Vec point, const View& view);

// The look in full colour: each part in its ramp, contours drawn, no outline yet.
Canvas paint(const Look& look, const std::map<int, Ramp>& ramps);

}  // namespace kit
