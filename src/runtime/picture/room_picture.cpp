#include "runtime/room_picture.h"

#include <algorithm>
#include <cmath>

#include "runtime/assets/sprite_store.h"
#include "runtime/files.h"
#include "runtime/picture/frame.h"
#include "runtime/picture/read_back.h"
#include "runtime/room.h"
#include "runtime/surface.h"

namespace {

int most_of(double size) { return std::max(1, static_cast<int>(std::ceil(size))); }

}  // namespace

struct RoomPicture::Parts {
  Image whole;
  bool is_too_large = false;
  int side = 0;  // of the largest part
  int left = 0, top = 0;

  double x = view::x, y = view::y, width = view::width, height = view::height, angle = view::angle;
  double surface_width = application_surface::width(), surface_height = application_surface::height();

  int columns() const { return std::min(side, whole.width - left); }
  int rows() const { return std::min(side, whole.height - top); }

  void show() const {
    view::x = left;
    view::y = top;
    view::width = columns();
    view::height = rows();
    view::angle = 0;
    application_surface::resize(columns(), rows());
  }
};

RoomPicture::RoomPicture(Ground ground) : parts_(std::make_unique<Parts>()) {
  constexpr int largest_part = 8000;  // the graphics card gives a picture no more than 64 million pixels
  Image& whole = parts_->whole;
  constexpr double most_pixels = 1 << 29;  // two gigabytes; players' maps may be a thousand times as wide
  parts_->is_too_large = room::width() * room::height() > most_pixels;
  whole.width = parts_->is_too_large ? 1 : most_of(room::width());
  whole.height = parts_->is_too_large ? 1 : most_of(room::height());
  whole.pixels.resize(std::size_t(whole.width) * whole.height * 4);
  parts_->side = std::min(largest_part, picture::painter.device().largest_side());
  frame::draw_for_file(ground == Ground::clear);
  parts_->show();
}

RoomPicture::~RoomPicture() {
  frame::draw_for_window();
  view::x = parts_->x;
  view::y = parts_->y;
  view::width = parts_->width;
  view::height = parts_->height;
  view::angle = parts_->angle;
  application_surface::resize(parts_->surface_width, parts_->surface_height);
}

bool RoomPicture::collect() {
  Parts& parts = *parts_;
  const Surface& drawn = application_surface::surface();
  if (drawn.exists()) {
    const int columns = parts.columns(), rows = parts.rows();
    const Image part = picture::read_back(*drawn.data(), 0, 0, columns, rows);
    for (int row = 0; row < rows; ++row)
      std::copy_n(part.at(0, row), std::size_t(columns) * 4, parts.whole.at(parts.left, parts.top + row));
  }
  parts.left += parts.side;
  if (parts.left >= parts.whole.width) {
    parts.left = 0;
    parts.top += parts.side;
  }
  const bool complete = parts.top >= parts.whole.height;
  if (complete) parts.top = 0;  // the next picture begins at the first part
  parts.show();
  return complete;
}

bool RoomPicture::save(std::string_view path) const {
  const std::string place = files::resolve(path, files::Purpose::write);
  return !place.empty() && !parts_->is_too_large && write_png(place, parts_->whole);
}
