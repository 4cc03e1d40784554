#pragma once

#include <string_view>
#include <vector>

#include "runtime/asset.h"
#include "runtime/color.h"

class Instance;

// Drawing, as the draw and draw_gui events do it. Room positions in the first, GUI units in the second, the
// surface's own pixels while one is the target (surface.h).
//
// Colour, opacity, font, alignment and blending stay as they were set until somebody changes them again:
// whoever changes them restores them, or uses draw::Keep.
namespace draw {

// How a sprite is shown. draw::sprite("spr_key", 0, x, y, {.alpha = 0.5});
struct Look {
  double xscale = 1, yscale = 1;  // negative mirrors about the origin
  double angle = 0;
  Color tint = color::white;
  double alpha = 1;
};

struct Part {
  double left, top, width, height;  // of the frame; the origin doesn't count
};

struct Corner {
  double x, y;
};

// The frame is a real number: its whole part counts, and it wraps at both ends.
void sprite(Sprite sprite, double frame, double x, double y, const Look& look = {});
// The part's top left comes to the position, and is what it scales and turns about.
void sprite_part(Sprite sprite, double frame, const Part& part, double x, double y, const Look& look = {});
void sprite_stretched(Sprite sprite, double frame, double x, double y, double width, double height,
                      Color tint = color::white, double alpha = 1);
// On four free corners: top left, top right, bottom right, bottom left.
void sprite_on_corners(Sprite sprite, double frame, const Corner (&corners)[4], double alpha = 1);
void self(const Instance& instance);  // its own sprite with its own look
void self_with(const Instance& instance, Sprite sprite, double frame);

// What the next shapes and texts are drawn with.
void set_color(Color color);
void set_alpha(double alpha);
Color current_color();
double current_alpha();

// Shapes. Rectangles and lines include both ends; outlines are one unit wide.
void rectangle(double x1, double y1, double x2, double y2, bool outline = false);
void pane(double x1, double y1, double x2, double y2, Color color, double alpha = 1);  // leaves both as they were set
void rectangle_gradient(double x1, double y1, double x2, double y2, Color top_left, Color top_right,
                        Color bottom_right, Color bottom_left, bool outline = false);
void circle(double x, double y, double radius, bool outline = false);
void circle_gradient(double x, double y, double radius, Color inside, Color edge, bool outline = false);
void ellipse(double x1, double y1, double x2, double y2, bool outline = false);
void line(double x1, double y1, double x2, double y2, double width = 1);
void triangle(double x1, double y1, double x2, double y2, double x3, double y3, bool outline = false);
void point(double x, double y);
void point(double x, double y, Color color, double alpha = 1);

enum class Primitive { points, lines, line_strip, triangles, triangle_strip, triangle_fan };
struct Vertex {
  double x, y;
  Color color = color::white;
  double alpha = 1;
  double u = 0, v = 0;  // on the sprite's frame, 0 to 1
};
void primitive(Primitive kind, const std::vector<Vertex>& vertices);
void primitive(Primitive kind, const std::vector<Vertex>& vertices, Sprite texture, double frame = 0);

// Text in sprite fonts: UTF-8, positions count characters, missing characters draw nothing.
enum class Horizontal { left, center, right };
enum class Vertical { top, middle, bottom };
struct TextLook {
  double xscale = 1, yscale = 1, angle = 0;
  double line_distance = -1;  // -1: the font's own height
  double wrap_width = -1;     // -1: only at line breaks
};
void set_font(Font font);
Font current_font();
void set_align(Horizontal horizontal, Vertical vertical = Vertical::top);
Horizontal current_horizontal();
Vertical current_vertical();
void text(double x, double y, std::string_view text, const TextLook& look = {});
double text_width(std::string_view text, const TextLook& look = {});

// Blending. `add` adds the source by its opacity. `subtract` (what is below, times one minus the source's colour)
// and `multiply` (times the source's colour) aren't weakened by the opacity of drawing; a picture's own transparent
// places change nothing. `maximum` adds the source by its opacity to what `subtract` leaves.
//
// A picture that is drawn into a surface and then shown with it looks as if it had been drawn directly.
enum class Blend { normal, add, subtract, maximum, multiply };
enum class Factor {
  zero, one, source_color, inverse_source_color, source_alpha, inverse_source_alpha,
  destination_alpha, inverse_destination_alpha, destination_color, inverse_destination_color, source_alpha_saturated,
};
void set_blend(Blend blend);
void set_blend(Factor source, Factor destination);
void set_blend(Factor source, Factor destination, Factor source_alpha, Factor destination_alpha);

// Draws every colour as one; alphas stay.
void set_fog(Color color);
void clear_fog();

// Everything that a drawing routine may change, restored at the end of the scope.
class Keep {
 public:
  Keep();
  ~Keep();
  Keep(const Keep&) = delete;
  Keep& operator=(const Keep&) = delete;

 private:
  struct State;
  State* state_;
};

// What was sent to the graphics card in the last finished frame.
struct Counts {
  int draw_calls = 0;
  int sprites = 0;
  int triangles = 0;
};
Counts last_frame_counts();

}  // namespace draw
