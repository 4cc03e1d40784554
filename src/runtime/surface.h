#pragma once

#include <memory>
#include <string_view>

#include "runtime/color.h"
#include "runtime/draw.h"

// A picture to draw into. The graphics card may lose it at any time: its owner asks exists() before each use
// and makes it again.
//
//   if (!surface.exists()) surface = Surface(320, 240);
//   {
//     Surface::Target target(surface);   // drawing goes into it until the end of the scope
//     draw::clear(0, 0);
//   }
//   surface.draw(x, y);
class Surface {
 public:
  Surface() = default;
  Surface(double width, double height);  // rounded up; the largest that works, drawn scaled, if it is too large

  bool exists() const;
  void free() { data_.reset(); }
  double width() const;  // as asked for, rounded up
  double height() const;

  void draw(double x, double y, const draw::Look& look = {}) const;
  void draw_part(const draw::Part& part, double x, double y, const draw::Look& look = {}) const;
  void copy_to(Surface& destination, double x, double y) const;

  struct Pixel {
    Color color;
    double alpha;
  };
  Pixel pixel(double x, double y) const;  // waits for the graphics card
  bool save(std::string_view path) const;  // PNG, into the save directory; false when it can't be written

  // Drawing goes into the surface, (0, 0) at its top left, until the scope ends; then everything is as before.
  class Target {
   public:
    explicit Target(const Surface& surface);
    ~Target();
    Target(const Target&) = delete;
    Target& operator=(const Target&) = delete;
  };

  struct Data;
  const std::shared_ptr<Data>& data() const { return data_; }

 private:
  std::shared_ptr<Data> data_;
};

namespace draw {
void clear(Color color, double alpha = 1);  // the whole target
void primitive(Primitive kind, const std::vector<Vertex>& vertices, const Surface& texture);
}

// The picture that the room is drawn into before it is scaled to the window.
namespace application_surface {
void resize(double width, double height);  // from the next frame on
double width();
double height();
const Surface& surface();
bool save(std::string_view path);  // as last drawn, PNG into the save directory
}  // namespace application_surface
