#include "title.h"

#include <string_view>

using namespace kit;

namespace {

// Letters are strokes in a box 10 high: thick stems that run out into thorns, thin bars.
struct Pen {
  cairo_t* context;

  void shape(std::initializer_list<Point> corners) const {
    bool first = true;
    for (Point corner : corners) {
      first ? cairo_move_to(context, corner.x, corner.y) : cairo_line_to(context, corner.x, corner.y);
      first = false;
    }
    cairo_close_path(context);
    cairo_fill(context);
  }
  void stem(double x, double top = 0, double thorn = 1.6) const {
    shape({{x - 0.5, top - 0.25},
           {x + 1.7, top},
           {x + 1.25, 5},
           {x + 1.1, 10},
           {x + 0.6, 10 + thorn},
           {x + 0.2, 10},
           {x + 0.15, 5}});
  }
  void bar(double x, double y, double length, double droop = 0.5) const {
    shape({{x, y - 0.35},
           {x + length, y - 0.45},
           {x + length + 0.2, y + droop},
           {x + length - 0.5, y + 0.25},
           {x, y + 0.35}});
  }
  // A moon: thick on the left, thin on the right, open if `gap` is set
  void moon(double x, double width, bool gap) const {
    cairo_save(context);
    cairo_set_fill_rule(context, CAIRO_FILL_RULE_EVEN_ODD);
    auto oval = [&](double cx, double cy, double rx, double ry) {
      cairo_save(context);
      cairo_translate(context, cx, cy);
      cairo_scale(context, rx, ry);
      cairo_new_sub_path(context);
      cairo_arc(context, 0, 0, 1, 0, 6.2831853);
      cairo_restore(context);
    };
    if (gap) {
      cairo_rectangle(context, x - 1, -1, width * 0.78 + 1, 12);
      cairo_clip(context);
    }
    oval(x + width / 2, 5, width / 2, 5.1);
    oval(x + width / 2 + 0.42, 5, width / 2 - 0.95, 4.3);
    cairo_fill(context);
    cairo_restore(context);
  }
};

// Draws one letter and gives its width.
double letter(const Pen& pen, char which) {
  switch (which) {
    case 'N':
      pen.stem(0, 0, 2.2), pen.stem(5, 0, 0.6);
      pen.shape({{0.2, 0}, {1.9, 0}, {6.2, 9.6}, {5.2, 10}});
      return 7.6;
    case 'O':
      pen.moon(0, 7, false);
      return 8;
    case 'C':
      pen.moon(0, 7, true);
      return 6.6;
    case 'T':
      pen.stem(2.8, 0.2, 3);
      pen.shape({{-0.4, 1.9}, {0, -0.4}, {7, -0.6}, {7.6, 1.7}, {6.6, 0.5}, {0.6, 0.6}});
      return 8;
    case 'H':
      pen.stem(0, 0, 0.8), pen.stem(5, 0, 2);
      pen.bar(1, 5, 4.4, 0.2);
      return 7.6;
    case 'E':
      pen.stem(0, 0, 1.2);
      pen.bar(1, 0.2, 4.4, 1.2), pen.bar(1, 4.8, 3.2, 0.6), pen.bar(0.6, 9.7, 5, -1);
      return 6.8;
    case 'R':
      pen.stem(0, 0, 1.6);
      pen.shape({{1, -0.2},
                 {4.6, 0},
                 {6, 1.6},
                 {5.9, 3.6},
                 {4.4, 5.2},
                 {1, 5.6},
                 {1, 4.8},
                 {3.8, 4.5},
                 {4.6, 3.4},
                 {4.6, 1.8},
                 {3.8, 0.8},
                 {1, 0.6}});
      pen.shape({{2, 5}, {3.6, 4.9}, {7.4, 11.2}, {5.6, 9.8}});
      return 7.6;
    case 'A':
      pen.shape({{3.2, -1.6}, {4.4, 0}, {7.6, 10}, {8, 11.4}, {6.4, 10}, {3.3, 1.6}, {0.9, 10}, {-0.2, 11.6}, {0, 10}});
      pen.bar(1.6, 6.6, 4, 0.4);
      return 8.4;
  }
  return 3;
}

}  // namespace

kit::Canvas title(double height) {
  constexpr std::string_view name = "NOCTHERA";
  constexpr double full_height = 14.8, full_width = 62.5;
  double scale = height / full_height;
  Canvas canvas(int(std::ceil(full_width * scale)), int(std::ceil(height)));
  canvas.paint(
      [&](cairo_t* context) {
        cairo_scale(context, scale, scale);
        cairo_translate(context, 0.6, 1.7);
        cairo_set_source_rgb(context, 1, 1, 1);
        Pen pen{context};
        for (char which : name) cairo_translate(context, letter(pen, which) + 0.35, 0);
      },
      false);
  return canvas;
}
