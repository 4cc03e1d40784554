#include <algorithm>
#include <cmath>

#include "runtime/assets/sprite_store.h"
#include "runtime/files.h"
#include "runtime/picture/quads.h"
#include "runtime/picture/read_back.h"
#include "runtime/surface.h"

using namespace picture;

namespace {
constexpr double most_pixels = 64e6;  // 256 MB
}

Surface::Data::Data(double asked_width, double asked_height) : life(painter.life()) {
  const auto whole = [](double size) { return std::isfinite(size) ? std::max(1.0, std::ceil(size)) : 1.0; };
  width = whole(asked_width);
  height = whole(asked_height);
  const double side = painter.device().largest_side();
  const double shrink = std::min({1.0, side / std::max(width, height), std::sqrt(most_pixels / (width * height))});
  columns = std::max(1, static_cast<int>(width * shrink));
  rows = std::max(1, static_cast<int>(height * shrink));
}

Surface::Data::~Data() { painter.release(*this); }

Surface::Surface(double width, double height) : data_(std::make_shared<Data>(width, height)) {}

bool Surface::exists() const { return data_ && data_->life == painter.life(); }
double Surface::width() const { return exists() ? data_->width : 0; }
double Surface::height() const { return exists() ? data_->height : 0; }

void Surface::draw(double x, double y, const draw::Look& look) const {
  if (exists()) draw_part({0, 0, data_->width, data_->height}, x, y, look);
}

void Surface::draw_part(const draw::Part& asked, double x, double y, const draw::Look& look) const {
  if (!exists() || data_.get() == painter.target() || painter.invisible(look.alpha)) return;
  const double left = std::max(asked.left, 0.0), top = std::max(asked.top, 0.0);
  const double right = std::min(asked.left + asked.width, data_->width);
  const double bottom = std::min(asked.top + asked.height, data_->height);
  if (left >= right || top >= bottom) return;
  if (painter.shows_nothing(*data_) && look.tint == color::white) return;
  const Place place{float(left / data_->width), float(top / data_->height), float(right / data_->width),
                    float(bottom / data_->height), 0, painter.texture_of(*data_)};
  put(place, {x, y, look.xscale, look.yscale, Turn(look.angle)}, left - asked.left, top - asked.top,
      right - asked.left, bottom - asked.top, painter.ink(look.tint, look.alpha));
}

void Surface::copy_to(Surface& destination, double x, double y) const {
  if (!exists() || !destination.exists() || data_ == destination.data_) return;
  Data &from = *data_, &to = *destination.data_;
  if (from.columns == from.width && to.columns == to.width && from.rows == from.height && to.rows == to.height) {
    const Texture source = painter.texture_of(from), target = painter.texture_of(to);
    painter.device().copy(source, target, int(std::floor(x)), int(std::floor(y)), from.columns, from.rows);
    return;
  }
  const draw::Keep keep;
  const Target target(destination);
  painter.change_brush() = Brush();
  painter.change_brush().factors = {draw::Factor::one, draw::Factor::zero, draw::Factor::one, draw::Factor::zero};
  draw(x, y);
}

Surface::Pixel Surface::pixel(double x, double y) const {
  if (!exists() || !(x >= 0 && y >= 0 && x < data_->width && y < data_->height)) return {color::black, 0};
  const int column = std::min(int(x / data_->width * data_->columns), data_->columns - 1);
  const int row = std::min(int(y / data_->height * data_->rows), data_->rows - 1);
  const Image image = read_back(*data_, column, row, 1, 1);
  const std::uint8_t* found = image.at(0, 0);
  return {color::rgb(found[0], found[1], found[2]), found[3] / 255.0};
}

bool Surface::save(std::string_view path) const {
  if (!exists()) return false;
  const std::string place = files::resolve(path, files::Purpose::write);
  return !place.empty() && write_png(place, read_back(*data_, 0, 0, data_->columns, data_->rows));
}

Surface::Target::Target(const Surface& surface) {
  painter.enter(surface.exists() ? surface.data() : std::make_shared<Data>(1, 1));
}
Surface::Target::~Target() { painter.leave(); }

void draw::clear(Color color, double alpha) { painter.clear(color, alpha); }

Image picture::read_back(Surface::Data& data, int left, int top, int width, int height) {
  Image image{width, height, std::vector<std::uint8_t>(std::size_t(width) * height * 4)};
  if (data.blank || !painter.device().has_pixels()) {
    // Of one colour, as far as anybody can tell.
    std::uint8_t pixel[4];
    for (int channel = 0; channel < 4; ++channel)
      pixel[channel] = static_cast<std::uint8_t>(data.color[channel] * 255 + 0.5f);
    for (std::size_t i = 0; i < image.pixels.size(); ++i) image.pixels[i] = pixel[i % 4];
  } else {
    painter.device().read(painter.texture_of(data), left, top, width, height, image.pixels.data());
  }
  // Textures hold colours weighted by their opacity, pictures don't.
  for (std::size_t i = 0; i < image.pixels.size(); i += 4) {
    std::uint8_t* pixel = &image.pixels[i];
    if (data.shown) pixel[3] = 255;
    if (pixel[3] == 0 || pixel[3] == 255) continue;
    for (int channel = 0; channel < 3; ++channel)
      pixel[channel] = static_cast<std::uint8_t>(std::min(255, (pixel[channel] * 255 + pixel[3] / 2) / pixel[3]));
  }
  return image;
}
