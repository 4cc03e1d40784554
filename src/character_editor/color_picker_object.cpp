#include "character_editor/color_picker_object.h"

#include <algorithm>
#include <cmath>

#include "core/device_in_hand.h"
#include "core/fonts.h"
#include "core/game_time.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"

void ColorPickerObject::move(double dx, double dy) {
  position_x = std::clamp(position_x + frame_units() * dx, 0.0, size - 1.0);
  position_y = std::clamp(position_y + frame_units() * dy, 0.0, size - 1.0);
}

void ColorPickerObject::step() {
  const auto held = [](int arrow, int letter) { return int{keyboard::held(arrow) || keyboard::held(letter)}; };
  const int dx = held(key::right, 'D') - held(key::left, 'A'), dy = held(key::down, 'S') - held(key::up, 'W');
  if (device_in_hand() != Device::gamepad) move(dx, dy);
}

void ColorPickerObject::draw() {
  const draw::Keep keep;
  draw::set_color(color::black);
  draw::set_alpha(0.5);
  draw::rectangle(x - 8, y - 8, x + size + 8, y + size + 8);
  const double mark_x = std::floor(position_x), mark_y = std::floor(position_y);
  if (!color_surface_.exists()) color_surface_ = Surface(size, size);
  {
    const Surface::Target target(color_surface_);
    draw::clear(color::black, 0);
    draw::sprite("spr_rgb", 0, 0, 0, {.xscale = 0.5, .yscale = 0.5});
  }
  // Read before the mark covers it.
  rgb_current_pixel = color_surface_.pixel(mark_x, mark_y).color;
  {
    const Surface::Target target(color_surface_);
    mark(mark_x, mark_y);
  }
  draw::set_alpha(1);
  color_surface_.draw(x, y);
  draw::set_font(global::font_mini);
  draw::set_color(color::aqua);
  draw::set_align(draw::Horizontal::left);
  draw::text(x, y + size, "Red: " + std::to_string(color::red_of(rgb_current_pixel)));
  draw::text(x + 42, y + size, "Green: " + std::to_string(color::green_of(rgb_current_pixel)));
  draw::text(x + 84, y + size, "Blue: " + std::to_string(color::blue_of(rgb_current_pixel)));
}

// Arms from the edges towards a small square, and beside it a swatch of the colour.
void ColorPickerObject::mark(double x, double y) const {
  constexpr int last = size - 2;
  draw::set_color(color::black);
  draw::set_alpha(0.5);
  draw::rectangle(x - 1, y - 1, x + 1, y + 1, true);
  if (x > 0) draw::line(0, y, x - 3, y);
  if (x < last) draw::line(last, y, x + 3, y);
  if (y > 0) draw::line(x, 0, x, y - 3);
  if (y < last) draw::line(x, last, x, y + 3);
  draw::rectangle(x + 8, y - 16, x + 16, y - 8);
  draw::set_alpha(1);
  draw::set_color(rgb_current_pixel);
  draw::rectangle(x + 9, y - 15, x + 15, y - 9);
}
