#pragma once
#include "color.h"

#include <cairo.h>

#include <functional>
#include <span>
#include <vector>

namespace kit {

struct Point {
  double x = 0, y = 0;
};

// A picture of crisp pixels with straight alpha. Everything drawn outside it is lost in silence.
// Shapes take pixel centres: circle (8, 8, 3) covers the pixels whose centre lies within.
class Canvas {
 public:
  Canvas() = default;
  Canvas(int width, int height, Color fill = clear);

  int width() const { return width_; }
  int height() const { return height_; }
  Color at(int x, int y) const { return inside(x, y) ? pixels_[index(x, y)] : clear; }
  const std::vector<Color>& pixels() const { return pixels_; }

  void put(int x, int y, Color color) {  // replaces the pixel
    if (inside(x, y)) pixels_[index(x, y)] = color;
  }
  void blend(int x, int y, Color color);  // lays the colour over the pixel
  void add(int x, int y, Color color);    // adds light to the pixel

  // Flat shapes, laid over what is there
  void fill(Color color);
  void rect(int x, int y, int width, int height, Color color);
  void frame(int x, int y, int width, int height, Color color);
  void line(int x0, int y0, int x1, int y1, Color color);
  void limb(Point from, Point to, double from_radius, double to_radius, const Ramp& ramp);
  void ellipse(double cx, double cy, double rx, double ry, Color color);
  void polygon(std::span<const Point> corners, Color color);
  void polygon(std::initializer_list<Point> corners, Color color) { polygon({corners.begin(), corners.size()}, color); }

  // Solid shapes, lit from above left
  void ball(double cx, double cy, double rx, double ry, const Ramp& ramp);
  // A box seen from above and in front: `top` rows of lid, the rest is the front.
  void box(int x, int y, int width, int height, int top, const Ramp& ramp);

  // Finishing
  void outline(Color color);  // one pixel round everything opaque, corners left open
  void rim(const std::function<Color(Color)>& change, int dx, int dy);  // changes the edge pixels facing (dx, dy)
  void each(const std::function<Color(int x, int y, Color)>& change);   // every pixel, empty ones too

  // Other pictures
  void draw(const Canvas& other, int x, int y);
  Canvas part(int x, int y, int width, int height) const;
  Canvas mirrored() const;  // left and right swapped
  Canvas tinted(Color light) const;  // as the game multiplies a sprite's colour
  Canvas scaled(int times) const;
  Canvas turned(double degrees, Point centre) const;  // counter-clockwise, nearest pixels

  // Smooth shapes for lights, overlays and big pictures; coordinates are pixels, the result is laid over.
  void paint(const std::function<void(cairo_t*)>& draw, bool smooth = true);

 private:
  bool inside(int x, int y) const { return x >= 0 && y >= 0 && x < width_ && y < height_; }
  std::size_t index(int x, int y) const { return std::size_t(y) * std::size_t(width_) + std::size_t(x); }

  int width_ = 0, height_ = 0;
  std::vector<Color> pixels_;
};

// Light on a surface that faces (x, y, z), from 0 to 1; the one lamp stands above left, before the picture.
double light_on(double x, double y, double z);

// Soft round light: full in the middle, gone at the radius. A higher power makes a smaller core.
void glow(Canvas& canvas, double cx, double cy, double radius, Color color, double power = 2);

}  // namespace kit
