#include "runtime/picture/painter.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "runtime/picture/pictures.h"
#include "runtime/picture/programs.h"

namespace picture {

Painter& painter = *new Painter;  // outlives every surface

namespace {
using enum draw::Factor;
constexpr std::size_t most_quads = 65536;

std::uint32_t byte_of_share(double share) { return static_cast<std::uint32_t>(share * 255 + 0.5); }
}  // namespace

Turn::Turn(double degrees) {
  if (degrees == 0 || !std::isfinite(degrees)) return;
  const double quarters = degrees / 90;
  if (quarters == std::floor(quarters)) {
    // Right angles are exact, so that turned pixels stay pixels.
    static constexpr double cosines[] = {1, 0, -1, 0};
    const int quarter = static_cast<int>(std::fmod(quarters, 4) + 4) & 3;
    cosine = cosines[quarter];
    sine = cosines[(quarter + 3) & 3];
    return;
  }
  const double radians = degrees * std::numbers::pi / 180;
  cosine = std::cos(radians);
  sine = std::sin(radians);
}

void Painter::start(std::unique_ptr<Device> device) {
  targets_.clear();
  spares_.clear();
  used_ = 0;
  pictures.forget_all();
  device_life_ = ++life_;
  device_ = std::move(device);
  brush_ = Brush();
  reset_uniforms();
  changed_ = true;
  open_ = Pass();
  counts_ = last_counts_ = draw::Counts();
  pictures.start();
}

void Painter::lose_surfaces() {
  flush();
  ++life_;
}

void Painter::enter(std::shared_ptr<Surface::Data> target) {
  Surface::Data& data = *target;
  targets_.push_back({std::move(target), {}, {}, 0});
  set_view(0, 0, data.width, data.height);
}

void Painter::leave() {
  targets_.pop_back();
  changed_ = true;
}

void Painter::use_view(const double (&across)[3], const double (&down)[3]) {
  if (targets_.empty()) return;
  Target& target = targets_.back();
  // Edges that would fall exactly on the middle of a pixel are moved off it, where every card agrees.
  constexpr double nudge = 1.0 / 64;
  const double columns = target.data->columns, rows = target.data->rows;
  for (int i = 0; i < 3; ++i) {
    target.view.across[i] = static_cast<float>(across[i] * 2);
    target.view.down[i] = static_cast<float>(down[i] * 2);
  }
  target.view.across[2] = static_cast<float>(across[2] * 2 - 1 + 2 * nudge / columns);
  target.view.down[2] = static_cast<float>(down[2] * 2 - 1 + 2 * nudge / rows);

  const double determinant = across[0] * down[1] - across[1] * down[0];
  Box seen{INFINITY, INFINITY, -INFINITY, -INFINITY};
  for (int corner = 0; corner < 4; ++corner) {
    const double a = (corner & 1) - across[2], b = (corner >> 1) - down[2];
    const double x = (a * down[1] - b * across[1]) / determinant, y = (b * across[0] - a * down[0]) / determinant;
    seen = {std::min(seen.left, x), std::min(seen.top, y), std::max(seen.right, x), std::max(seen.bottom, y)};
  }
  target.visible = seen;
  target.view_number = ++last_view_;
  changed_ = true;
}

void Painter::set_view(double left, double top, double width, double height, double angle) {
  const Turn turn(angle);
  const double middle_x = left + width / 2, middle_y = top + height / 2;
  const double across[3] = {turn.cosine / width, turn.sine / width, 0.5 - turn.x(middle_x, middle_y) / width};
  const double down[3] = {-turn.sine / height, turn.cosine / height, 0.5 - turn.y(middle_x, middle_y) / height};
  use_view(across, down);
}

void Painter::set_centered_view(double width, double height) {
  if (targets_.empty()) return;
  const Surface::Data& data = *targets_.back().data;
  const double scale = std::min(data.width / width, data.height / height);
  const double seen_width = data.width / scale, seen_height = data.height / scale;
  set_view((width - seen_width) / 2, (height - seen_height) / 2, seen_width, seen_height);
}

const Box& Painter::visible() {
  static const Box nothing;
  return targets_.empty() ? nothing : targets_.back().visible;
}

void Painter::settle() {
  changed_ = false;
  stale_ = true;
  const Factors& asked = brush_.factors;
  wanted_.program = brush_.program;
  wanted_.smooth = brush_.smooth;
  wanted_.silhouette = brush_.fogged;
  wanted_.view = targets_.empty() ? 0 : targets_.back().view_number;
  wanted_.paint = Paint::weighted;
  wanted_.factors = asked;
  adding_ = false;

  const auto is = [&](draw::Factor source, draw::Factor destination) {
    return asked.source == source && asked.destination == destination;
  };
  if (asked.source == source_alpha && asked.destination != inverse_source_color) {
    // Colours are weighted already.
    wanted_.factors.source = one;
    if (is(source_alpha, one) && targets_.size() && targets_.back().data->shown) {
      wanted_.factors = {one, inverse_source_alpha, one, inverse_source_alpha};
      adding_ = true;
    }
  } else if (is(destination_color, zero) || is(zero, source_color)) {
    wanted_.paint = Paint::bare_on_white;
    wanted_.factors.source = destination_color;
    wanted_.factors.destination = zero;
  } else if (asked.source != one) {
    wanted_.paint = Paint::bare;
  }
}

void Painter::reopen(Texture texture) {
  if (changed_) settle();
  stale_ = false;
  Surface::Data& target = *targets_.back().data;
  if (target.blank || !target.texture) {
    // What was collected for it before it was cleared is drawn first.
    flush();
    if (!target.texture) target.texture = make_texture(target);
    device_->clear(target.texture, target.color);
    target.blank = false;
  }
  Pass next = wanted_;
  next.texture = texture;
  next.target = target.texture;
  if (next == open_) return;
  flush();
  open_ = next;
  open_view_ = targets_.back().view;
}

Vertex* Painter::quads(int count, Texture texture) {
  if (targets_.empty() || (unseen_ && targets_.back().data->shown)) return nullptr;
  if (changed_ || stale_ || open_.texture != texture || targets_.back().data->blank) reopen(texture);
  if (used_ / 4 + count > most_quads) flush();
  if (vertices_.size() < used_ + std::size_t(count) * 4)
    vertices_.resize(std::max<std::size_t>({vertices_.size() * 2, used_ + std::size_t(count) * 4, 4096}));
  Vertex* first = &vertices_[used_];
  used_ += std::size_t(count) * 4;
  return first;
}

void Painter::flush() {
  if (used_ == 0) return;
  const int count = static_cast<int>(used_ / 4);
  device_->draw(open_, open_view_, vertices_.data(), count);
  ++counts_.draw_calls;
  counts_.triangles += count * 2;
  used_ = 0;
}

std::uint32_t Painter::ink(Color color, double alpha) {
  if (changed_) settle();
  if (brush_.fogged) color = brush_.fog;
  const std::uint32_t plain = static_cast<std::uint32_t>(color) & 0xffffff;
  if (alpha >= 1) return adding_ ? plain : plain | 0xff000000u;
  const std::uint32_t opacity = alpha > 0 ? byte_of_share(alpha) : 0;
  if (wanted_.paint != Paint::weighted) return plain | opacity << 24;
  // Fine steps: lights of little opacity add up.
  const std::uint32_t weight = alpha > 0 ? static_cast<std::uint32_t>(alpha * 65536) : 0;
  const std::uint32_t red = ((plain & 255) * weight + 32768) >> 16, green = ((plain >> 8 & 255) * weight + 32768) >> 16,
                      blue = ((plain >> 16) * weight + 32768) >> 16;
  return red | green << 8 | blue << 16 | (adding_ ? 0 : opacity << 24);
}

bool Painter::bare() {
  if (changed_) settle();
  return wanted_.paint != Paint::weighted;
}

bool Painter::invisible(double alpha) { return !(alpha > 0) && !bare(); }

void Painter::clear(Color color, double alpha) {
  if (targets_.empty()) return;
  Surface::Data& target = *targets_.back().data;
  alpha = std::clamp(alpha, 0.0, 1.0);
  const float wanted[4] = {float(color::red_of(color) / 255.0 * alpha), float(color::green_of(color) / 255.0 * alpha),
                           float(color::blue_of(color) / 255.0 * alpha), float(alpha)};
  // What is still waiting to be drawn into it would be covered.
  if (target.texture && open_.target == target.texture) used_ = 0;
  std::copy(std::begin(wanted), std::end(wanted), target.color);
  target.blank = true;
}

Texture Painter::texture_of(Surface::Data& data) {
  if (data.life != life_) return 0;
  if (data.texture && !data.blank) {
    if (open_.target == data.texture) flush();
    return data.texture;
  }
  if (!data.texture) data.texture = make_texture(data);
  flush();
  device_->clear(data.texture, data.color);
  data.blank = false;
  return data.texture;
}

void Painter::release(Surface::Data& data) {
  if (!data.texture || data.life < device_life_) return;
  if (open_.texture == data.texture || open_.target == data.texture) flush();
  if (open_.target == data.texture) open_ = Pass();
  constexpr std::size_t most_spares = 8;
  constexpr int largest_spare = 1024 * 1024;
  if (data.columns * std::int64_t(data.rows) > largest_spare) return device_->free(data.texture);
  spares_.push_back({data.columns, data.rows, data.texture});
  if (spares_.size() <= most_spares) return;
  device_->free(spares_.front().texture);
  spares_.erase(spares_.begin());
}

Texture Painter::make_texture(const Surface::Data& data) {
  const auto spare = std::find_if(spares_.begin(), spares_.end(), [&](const Spare& one) {
    return one.columns == data.columns && one.rows == data.rows;
  });
  if (spare == spares_.end()) return device_->make(data.columns, data.rows);
  const Texture texture = spare->texture;
  spares_.erase(spare);
  return texture;
}

bool Painter::shows_nothing(const Surface::Data& data) {
  if (!data.blank) return false;
  if (changed_) settle();
  if (wanted_.program != shader::Program::none) return false;
  if (wanted_.paint == Paint::weighted) return data.color[3] == 0;
  return wanted_.paint == Paint::bare_on_white && !wanted_.silhouette &&
         std::all_of(std::begin(data.color), std::end(data.color), [](float channel) { return channel == 1; });
}

void Painter::end_frame() {
  flush();
  last_counts_ = counts_;
  counts_ = draw::Counts();
}

}  // namespace picture
