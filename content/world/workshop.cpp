/*
 * Turns models and drawings into the frames of sprites, or measures them for the manifest: a
 * constructor sets either album_ or rows_, and the methods branch on rows_. A model is rendered
 * for all its frames first, while one box is gathered around them together. That box becomes the
 * printed row, or is checked against the row already there before the frames are cut and saved.
 * Drawings state their size, so they pass through save() uncut.
 */
#include "workshop.h"

#include <ostream>
#include <stdexcept>
#include <utility>

namespace world {

using kit::Canvas;

namespace {

// Starts inside out, so that the first filled pixel sets all four sides. Right and bottom are
// inclusive: columns 10 to 25 make a width of 25 - 10 + 1 = 16.
struct Bounds {
  int left = 1 << 20, top = 1 << 20, right = -1, bottom = -1;
  void take(const Canvas& canvas) {
    for (int y = 0; y < canvas.height(); ++y)
      for (int x = 0; x < canvas.width(); ++x)
        if (!canvas.at(x, y).empty()) {
          left = std::min(left, x), right = std::max(right, x);
          top = std::min(top, y), bottom = std::max(bottom, y);
        }
  }
  bool within(int x, int y, int width, int height) const {
    return left >= x && top >= y && right < x + width && bottom < y + height;
  }
};

}  // namespace

void Workshop::print_row(const std::string& sprite, std::size_t frames, int width, int height, int origin_x,
                         int origin_y) const {
  *rows_ << sprite << ' ' << frames << ' ' << width << ' ' << height << ' ' << origin_x << ' ' << origin_y;
  if (auto mask = masks_.find(sprite); mask != masks_.end()) *rows_ << ' ' << mask->second;
  *rows_ << '\n';
}

void Workshop::build(const std::string& sprite, int frames, const std::function<void(Solid&, int)>& model, int lift) {
  std::vector<Canvas> pictures;
  Bounds bounds;
  for (int frame = 0; frame < frames; ++frame) {
    Solid solid;
    model(solid, frame);
    pictures.push_back(solid.picture());
    bounds.take(pictures.back());
  }
  if (rows_)
    return print_row(sprite, pictures.size(), bounds.right - bounds.left + 1, bounds.bottom - bounds.top + 1,
                     Solid::picture_x - bounds.left, Solid::picture_y - bounds.top - lift);

  const kit::SpriteRow& row = album_->row(sprite);
  // Undoes the origin arithmetic of the measuring branch. Were picture_x 100 and the leftmost
  // pixel at 90, the row would say 10, and 100 - 10 finds column 90 again. `lift` must be taken
  // off in both places, or hanging things are cut at the wrong height.
  const int left = Solid::picture_x - row.origin_x, top = Solid::picture_y - row.origin_y - lift;
  if (!bounds.within(left, top, row.width, row.height))
    throw std::runtime_error(sprite + " is larger than its row in sprites.tsv: measure it again, make_world --measure");
  for (Canvas& picture : pictures) {
    Canvas cut(row.width, row.height);
    cut.draw(picture, -left, -top);
    picture = std::move(cut);
  }
  album_->save(sprite, pictures);
}

void Workshop::build(const std::string& sprite, const std::function<void(Solid&)>& model, int lift) {
  build(
      sprite, 1, [&](Solid& solid, int) { model(solid); }, lift);
}

// The origin goes into the printed row alone; the album gets the name and the frames. Measuring
// reads frames.front(), so there must be at least one frame.
void Workshop::save(const std::string& sprite, int origin_x, int origin_y, const std::vector<Canvas>& frames) {
  if (rows_)
    print_row(sprite, frames.size(), frames.front().width(), frames.front().height(), origin_x, origin_y);
  else
    album_->save(sprite, frames);
}

void Workshop::draw(const std::string& sprite, int frames, int width, int height, int origin_x, int origin_y,
                    const std::function<void(Canvas&, int)>& frame) {
  std::vector<Canvas> pictures;
  for (int index = 0; index < frames; ++index) {
    pictures.emplace_back(width, height);
    // Measuring needs the number and size of the canvases, not what is on them.
    if (!rows_) frame(pictures.back(), index);
  }
  save(sprite, origin_x, origin_y, pictures);
}

}  // namespace world
