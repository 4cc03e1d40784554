#include "newcore/render/lens_flare.h"

#include "newcore/game_controller.h"
#include "newcore/time_step.h"
#include "runtime/draw.h"
#include "runtime/room.h"
#include "runtime/shader.h"

namespace {

constexpr std::size_t longest_trail = 8;

Sprite sprite_of(const std::string& file) {
  return file.empty() || file == "-1" ? Sprite() : new_core().asset_manager.import_sprite(file);
}

}  // namespace

LensFlare::LensFlare(double x, double y, const Look& look)
    : Shining(x, y), look_(look), bloom_(sprite_of(look.bloom_sprite)), flare_(sprite_of(look.flare_sprite)) {}

void LensFlare::draw_flare(const Position& offset) {
  if (!enabled) return;
  const Position place{x - offset.x, y - offset.y};
  const Position centre{view::x + view::width / 2, view::y + view::height / 2};
  const double distance = distance_between(x, y, centre.x, centre.y), way = direction_to(x, y, centre.x, centre.y);
  const double near = clamped(distance / 128, 0, 0.75), base = 0.25 * now();
  const double streak = std::min(base, std::max(0.1, (240 - distance) / 240 * base));
  if (flare_)
    draw::sprite(flare_, 0, place.x, place.y,
                 {.xscale = look_.flare_xscale, .yscale = look_.flare_yscale, .tint = look_.colour, .alpha = streak});
  if (bloom_) {
    draw_trail(place, base);
    const double spacing = 64 * clamped(distance / 240, 0, 1), scale = look_.bloom_scale + near;
    // Three ghosts, the faintest first, and the bloom itself.
    for (int i = 3; i >= 0; --i)
      draw::sprite(bloom_, 0, place.x + offset_x(i * spacing, way), place.y + offset_y(i * spacing, way),
                   {.xscale = scale, .yscale = scale, .tint = look_.colour, .alpha = base / (1 << i)});
  }
  if (flare_ || bloom_) draw_fringe(place, near * 256, streak * 0.25);
}

void LensFlare::remember(const Position& place) {
  constexpr double spacing = 2, shortest_way = 1.5;
  afterimage_timer_ += new_core_step();
  if (afterimage_timer_ < spacing) return;
  afterimage_timer_ = 0;
  if (!afterimages_.empty() &&
      distance_between(place.x, place.y, afterimages_.front().x, afterimages_.front().y) < shortest_way)
    return;
  afterimages_.push_front(place);
  if (afterimages_.size() > longest_trail) afterimages_.pop_back();
}

void LensFlare::draw_trail(const Position& place, double base) {
  remember(place);
  for (std::size_t i = 0; i < afterimages_.size(); ++i) {
    const Position& here = afterimages_[i];
    const double factor = 1 - static_cast<double>(i) / longest_trail;
    double alpha = base * factor * 0.5;
    if (i > 0) alpha *= clamped(distance_between(here.x, here.y, afterimages_[i - 1].x, afterimages_[i - 1].y) / 8, 0, 1);
    const double scale = look_.bloom_scale * (0.5 + 0.5 * factor);
    draw::sprite(bloom_, 0, here.x, here.y, {.xscale = scale, .yscale = scale, .tint = look_.colour, .alpha = alpha});
  }
}

void LensFlare::draw_fringe(const Position& place, double side, double alpha) const {
  if (side == 0) return;
  const double left = place.x - side / 2, top = place.y - side / 2, right = left + side, bottom = top + side;
  shader::use(shader::Program::chromatic_aberration);
  draw::primitive(draw::Primitive::triangle_fan, {{left, top, color::white, alpha, 0, 0},
                                                  {right, top, color::white, alpha, 1, 0},
                                                  {right, bottom, color::white, alpha, 1, 1},
                                                  {left, bottom, color::white, alpha, 0, 1}});
  shader::use(shader::Program::none);
}
