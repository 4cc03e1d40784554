#include "core/edged_text.h"

#include <utility>

namespace {

struct Edge {
  Color color;
  double alpha;
};

// Blue letters alone are darker than any night.
Edge edge_of(Color letters) {
  const double brightness =
      (0.3 * color::red_of(letters) + 0.59 * color::green_of(letters) + 0.11 * color::blue_of(letters)) / 255;
  constexpr double dark = 0.2;
  return brightness < dark ? Edge{0xBCEEF6, 0.35} : Edge{color::black, 0.9};
}

}  // namespace

void draw_edged_text(double x, double y, std::string_view text, const draw::TextLook& look) {
  const Color letters = draw::current_color();
  const double alpha = draw::current_alpha();
  const Edge edge = edge_of(letters);
  draw::set_color(edge.color);
  draw::set_alpha(alpha * edge.alpha);
  for (const auto& [right, down] : {std::pair{-1, 0}, {1, 0}, {0, -1}, {0, 1}})
    draw::text(x + right, y + down, text, look);
  draw::set_color(letters);
  draw::set_alpha(alpha);
  draw::text(x, y, text, look);
}
