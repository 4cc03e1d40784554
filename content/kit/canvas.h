#pragma once
#include "colour.h"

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
  Canvas(int width, int height, Colour fill = clear);

  int width() const { return width_; }
  int height() const { return height_; }
  Colour at(int x, int y) const { return inside(x, y) ? pixels_[index(x, y)] : clear; }
  const std::vector<Colour>& pixels() const { return pixels_; }

  void put(int x, int y, Colour colour) {  // replaces the pixel
    if (inside(x, y)) pixels_[index(x, y)] = colour;
  }
  void blend(int x, int y, Colour colour);  // lays the colour over the pixel
  void add(int x, int y, Colour colour);    // adds light to the pixel

  // Flat shapes, laid over what is there
  void fill(Colour colour);
  void rect(int x, int y, int width, int height, Colour colour);
  void frame(int x, int y, int width, int height, Colour colour);
  void line(int x0, int y0, int x1, int y1, Colour colour);
  void limb(Point from, Point to, double from_radius, double to_radius, const Ramp& ramp);
  void ellipse(double cx, double cy, double rx, double ry, Colour colour);
  void polygon(std::span<const Point> corners, Colour colour);
  void polygon(std::initializer_list<Point> corners, Colour colour) {
    polygon({corners.begin(), corners.size()}, colour);
  }

  // Solid shapes, lit from above left
  void ball(double cx, double cy, double rx, double ry, const Ramp& ramp);
  // A box seen from above and in front: `top` rows of lid, the rest is the front.
  void box(int x, int y, int width, int height, int top, const Ramp& ramp);

  // Finishing
  void outline(Colour colour);  // one pixel round everything opaque, corners left open
  void rim(const std::function<Colour(Colour)>& change, int dx, int dy);  // changes the edge pixels facing (dx, dy)
  void each(const std::function<Colour(int x, int y, Colour)>& change);   // every pixel, empty ones too

  // Other pictures
  void draw(const Canvas& other, int x, int y);
  Canvas part(int x, int y, int width, int height) const;
  Canvas mirrored() const;  // left and right swapped
  Canvas upside_down() const;
  Canvas tinted(Colour light) const;  // as the game multiplies a sprite's colour
  Canvas scaled(int times) const;
  Canvas turned(double degrees, Point centre) const;  // counter-clockwise, nearest pixels

  // Smooth shapes for lights, overlays and big pictures; coordinates are pixels, the result is laid over.
  void paint(const std::function<void(cairo_t*)>& draw, bool smooth = true);

 private:
  bool inside(int x, int y) const { return x >= 0 && y >= 0 && x < width_ && y < height_; }
  std::size_t index(int x, int y) const { return std::size_t(y) * std::size_t(width_) + std::size_t(x); }

  int width_ = 0, height_ = 0;
  std::vector<Colour> pixels_;
};

// Light on a surface that faces (x, y, z), from 0 to 1; the one lamp stands above left, before the picture.
double light_on(double x, double y, double z);

// Soft round light: full in the middle, gone at the radius. A higher power makes a smaller core.
void glow(Canvas& canvas, double cx, double cy, double radius, Colour colour, double power = 2);

}  // namespace kit
