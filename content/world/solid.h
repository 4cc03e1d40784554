#pragma once
#include "kit/canvas.h"
#include "kit/palette.h"

#include <cstdint>
#include <cstdlib>
#include <functional>
#include <memory>
#include <vector>

namespace world {

// What a part of a solid is made of.
struct Stuff {
  kit::Ramp ramp;
  int shade = 0;       // tones lighter (+) or darker (-)
  double rough = 0;    // share of cubes that are one tone darker
  bool glows = false;  // shows its tone whatever the light: flames, lamps, magic
  int tone = 2;        // the tone of glowing stuff

  Stuff() = default;
  Stuff(const kit::Ramp& of, int lighter = 0, double worn = 0) : ramp(of), shade(lighter), rough(worn) {}
  static Stuff glow(const kit::Ramp& of, int tone) {
    Stuff stuff(of);
    stuff.glows = true;
    stuff.tone = tone;
    return stuff;
  }
};

struct Spot {
  double x = 0, y = 0, z = 0;
};

// A thing built of cubes one pixel wide, looked at from above and in front. x runs right, y toward the
// viewer, z up; (0, 0, 0) is the sprite's origin on the floor, so a thing that touches the floor at y = 0
// stands on its origin. One model gives the picture of a prop, the same prop turned, the frames of its
// doors and drawers, and the slices of a "3D" pickup.
class Solid {
 public:
  Solid();

  // Shapes. Boxes take their left, back, lower corner; round ones their middle.
  void box(double x, double y, double z, double wide, double deep, double high, const Stuff& stuff);
  void drum(double x, double y, double z, double radius, double high, const Stuff& stuff, double top_radius = -1);
  void ball(double x, double y, double z, double rx, double ry, double rz, const Stuff& stuff);
  void rod(Spot from, Spot to, double radius, const Stuff& stuff, double end_radius = -1);
  // Every cube of the region for which `within` holds; `round` shades it as a curved surface.
  void shape(Spot low, Spot high, const std::function<bool(double x, double y, double z)>& within, const Stuff& stuff,
             bool round);

  // Changes the stuff of what is there already: panels, labels, stains.
  void paint(double x, double y, double z, double wide, double deep, double high, const Stuff& stuff);
  void paint(Spot low, Spot high, const std::function<bool(double x, double y, double z)>& within, const Stuff& stuff);
  void cut(double x, double y, double z, double wide, double deep, double high);
  void cut(Spot low, Spot high, const std::function<bool(double x, double y, double z)>& within);

  // Another solid, turned about its upright axis (counter-clockwise as seen from above).
  void add(const Solid& part, double x, double y, double z, double degrees = 0);

  // The picture with an outline; `origin` is where (0, 0, 0) comes to lie.
  kit::Canvas picture(int width, int height, int origin_x, int origin_y, bool outlined = true) const;
  // The whole picture in a canvas with room to spare, its origin at picture_x, picture_y.
  kit::Canvas picture() const;
  static constexpr int picture_width = 260, picture_height = 260, picture_x = 130, picture_y = 200;

  int height() const { return high_z_ + 1; }
  // Horizontal slices from the floor up, for the game's turning pickups; (0, 0) lies in the middle.
  std::vector<kit::Canvas> slices(int count, int width) const;

 private:
  struct Cube {
    std::uint8_t stuff;  // 0 is air
    std::int8_t shade;
    bool round;
  };
  struct Sight {
    double light = 0;
    const Stuff* stuff = nullptr;
    int shade = 0;
    int nearness = -1000;
    bool dark = false;
  };

  static constexpr int left = -96, right = 96, back = -96, front = 64, top = 128;
  static bool inside(int x, int y, int z) {
    return x >= left && x < right && y >= back && y < front && z >= 0 && z < top;
  }
  static std::size_t index(int x, int y, int z) {
    return (std::size_t(z) * (front - back) + std::size_t(y - back)) * (right - left) + std::size_t(x - left);
  }
  const Cube& at(int x, int y, int z) const {
    static const Cube air{};
    return inside(x, y, z) ? cubes_[index(x, y, z)] : air;
  }
  bool filled(int x, int y, int z) const { return at(x, y, z).stuff != 0; }
  std::uint8_t keep(const Stuff& stuff);
  void each(Spot low, Spot high, const std::function<void(int x, int y, int z)>& act);
  void set(int x, int y, int z, std::uint8_t stuff, const Stuff& of, bool round);
  Sight look(int x, int row) const;
  double light_at(int x, int y, int z, bool from_top, bool round) const;
  bool in_shadow(int x, int y, int z, bool from_top) const;

  struct Free {
    void operator()(Cube* cubes) const { std::free(cubes); }
  };
  // From calloc, which hands out memory that costs nothing until it is used: most solids are small.
  std::unique_ptr<Cube[], Free> cubes_;
  std::vector<Stuff> stuffs_{Stuff{}};
  int low_x_ = right, high_x_ = left, low_y_ = front, high_y_ = back, high_z_ = 0;
};

}  // namespace world
