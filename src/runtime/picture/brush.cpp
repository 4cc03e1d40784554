#include <algorithm>

#include "runtime/picture/painter.h"

// What the next things are drawn with.

using picture::painter;

namespace draw {

void set_color(Color color) { painter.brush().color = color; }
void set_alpha(double alpha) { painter.brush().alpha = std::clamp(alpha, 0.0, 1.0); }
Color current_color() { return painter.brush().color; }
double current_alpha() { return painter.brush().alpha; }

void set_font(Font font) { painter.brush().font = font; }
Font current_font() { return painter.brush().font; }
void set_align(Horizontal horizontal, Vertical vertical) {
  painter.brush().horizontal = horizontal;
  painter.brush().vertical = vertical;
}
Horizontal current_horizontal() { return painter.brush().horizontal; }
Vertical current_vertical() { return painter.brush().vertical; }

void set_blend(Blend blend) {
  using enum Factor;
  static constexpr picture::Factors factors[] = {
      {source_alpha, inverse_source_alpha, one, inverse_source_alpha},  // normal
      {source_alpha, one, one, one},                                    // add
      {zero, inverse_source_color, zero, one},                          // subtract
      {source_alpha, inverse_source_color, one, inverse_source_alpha},  // maximum
      {destination_color, zero, zero, one},                             // multiply
  };
  painter.change_brush().factors = factors[static_cast<int>(blend)];
}

void set_blend(Factor source, Factor destination) {
  using enum Factor;
  // The usual pairs treat a surface's own opacity as the named modes do.
  if (source == source_alpha && destination == inverse_source_alpha) return set_blend(Blend::normal);
  if (source == source_alpha && destination == one) return set_blend(Blend::add);
  if (source == zero && destination == inverse_source_color) return set_blend(Blend::subtract);
  if (source == source_alpha && destination == inverse_source_color) return set_blend(Blend::maximum);
  if ((source == destination_color && destination == zero) || (source == zero && destination == source_color))
    return set_blend(Blend::multiply);
  set_blend(source, destination, source, destination);
}

void set_blend(Factor source, Factor destination, Factor source_alpha, Factor destination_alpha) {
  painter.change_brush().factors = {source, destination, source_alpha, destination_alpha};
}

void set_fog(Color color) {
  painter.change_brush().fogged = true;
  painter.change_brush().fog = color;
}
void clear_fog() { painter.change_brush().fogged = false; }

struct Keep::State {
  picture::Brush brush;
};
Keep::Keep() : state_(new State{painter.brush()}) {}
Keep::~Keep() {
  painter.change_brush() = state_->brush;
  delete state_;
}

Counts last_frame_counts() { return painter.last_counts(); }

}  // namespace draw
