#pragma once

#include <memory>
#include <vector>

#include "runtime/draw.h"
#include "runtime/instance.h"
#include "runtime/picture/device.h"
#include "runtime/surface.h"

// What a surface is made of. Its texture is only made when something is drawn into it: a surface that was merely
// cleared costs nothing.
struct Surface::Data {
  Data(double width, double height);
  ~Data();

  double width, height;   // as asked for
  int columns, rows;      // of the texture; fewer when the device allows no more
  bool shown = false;     // its own opacity is never asked for: the room's picture and the window's
  bool blank = true;      // of one colour, the one below
  float color[4] = {0, 0, 0, 0};
  picture::Texture texture = 0;
  std::uint32_t life;     // of the painter's device; the texture is lost with it
};

namespace picture {

// What the next things are drawn with, as the game sets it.
struct Brush {
  Color color = color::white;
  double alpha = 1;
  Font font;
  draw::Horizontal horizontal = draw::Horizontal::left;
  draw::Vertical vertical = draw::Vertical::top;
  Factors factors{draw::Factor::source_alpha, draw::Factor::inverse_source_alpha, draw::Factor::one,
                  draw::Factor::inverse_source_alpha};
  bool smooth = false;
  bool fogged = false;
  Color fog = color::white;
  shader::Program program = shader::Program::none;
};

// Collects quads and hands them to the device in as few calls as the order of drawing allows: a new call begins
// only when something of the Pass changes. Adding light and normal drawing share a call wherever the target's own
// opacity doesn't matter.
class Painter {
 public:
  void start(std::unique_ptr<Device> device);  // all textures of the device before are lost
  void lose_surfaces();
  Device& device() { return *device_; }
  std::uint32_t life() const { return life_; }
  void release(Surface::Data& data);

  // Colour, opacity, font and alignment change freely; the rest through change_brush().
  Brush& brush() { return brush_; }
  Brush& change_brush() {
    changed_ = true;
    return brush_;
  }

  // Where drawing goes. Views begin with the target's own pixels.
  void enter(std::shared_ptr<Surface::Data> target);
  void leave();
  void set_view(double left, double top, double width, double height, double angle = 0);
  // GUI units: the same scale both ways, centred, reaching into the margins.
  void set_centered_view(double width, double height);
  Surface::Data* target() { return targets_.empty() ? nullptr : targets_.back().data.get(); }
  const Box& visible();  // what the target shows, in the view's units
  void clear(Color color, double alpha);

  // Room for `count` quads: four vertices each, in a circle. Null when nothing is drawn into, or nobody looks.
  // Shapes without a picture take the atlas and white_u, white_v.
  Vertex* quads(int count, Texture texture);
  static constexpr float white_u = 1.0f / 4096, white_v = 1.0f / 4096;

  // The four bytes of a vertex. A colour that can't be seen is 0 and `invisible`.
  std::uint32_t ink(Color color, double alpha);
  bool invisible(double alpha);
  bool bare();  // opacities don't weaken colours

  void look_away(bool away) { unseen_ = away; }

  void flush();
  Texture texture_of(Surface::Data& data);  // its content is complete then
  bool shows_nothing(const Surface::Data& data);  // drawing it would change no pixel

  void count_sprite() { ++counts_.sprites; }
  void end_frame();
  const draw::Counts& last_counts() const { return last_counts_; }

 private:
  struct Target {
    std::shared_ptr<Surface::Data> data;
    View view;
    Box visible;
    std::uint32_t view_number;
  };
  struct Spare {
    int columns, rows;
    Texture texture;
  };
  Texture make_texture(const Surface::Data& data);
  void settle();  // the pass that the brush and the target ask for
  void reopen(Texture texture);
  void use_view(const double (&across)[3], const double (&down)[3]);

  std::unique_ptr<Device> device_ = make_null_device(false);
  std::uint32_t life_ = 1, device_life_ = 1;  // of surfaces; when the device began
  std::vector<Target> targets_;
  std::vector<Spare> spares_;  // of freed surfaces: some effects make one in every frame
  std::uint32_t last_view_ = 0;
  Brush brush_;
  bool changed_ = true;  // since the wanted pass was settled
  bool stale_ = true;    // the open pass may not be the wanted one
  bool unseen_ = false;  // the room's picture and the window's
  bool adding_ = false;  // light that leaves the target's opacity alone
  Pass wanted_, open_;
  View open_view_;
  std::vector<Vertex> vertices_;
  std::size_t used_ = 0;
  draw::Counts counts_, last_counts_;
};

extern Painter& painter;

// A turn by an angle in degrees, as the room counts them: counter-clockwise, y downward.
struct Turn {
  double cosine = 1, sine = 0;
  Turn() = default;
  explicit Turn(double degrees);
  double x(double across, double down) const { return across * cosine + down * sine; }
  double y(double across, double down) const { return down * cosine - across * sine; }
};

}  // namespace picture
