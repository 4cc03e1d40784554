#include "runtime/picture/pictures.h"

#include <algorithm>
#include <cstring>
#include <utility>

#include "runtime/picture/painter.h"

namespace picture {

Pictures& pictures = *new Pictures;  // outlives every surface

namespace {

// Colours are weighted by their opacity once, here.
void weigh(const std::uint8_t* from, std::uint8_t* to, int count) {
  constexpr std::uint8_t clear[4] = {};
  for (int i = 0; i < count; ++i, from += 4, to += 4) {
    const unsigned alpha = from[3];
    if (alpha == 0 || alpha == 255) {  // most pixels
      std::memcpy(to, alpha ? from : clear, 4);
      continue;
    }
    for (int channel = 0; channel < 3; ++channel)
      to[channel] = static_cast<std::uint8_t>((from[channel] * alpha + 127) / 255);
    to[3] = static_cast<std::uint8_t>(alpha);
  }
}

bool empty_part(const Image& image, int left, int top, int width, int height) {
  for (int y = top; y < top + height; ++y)
    for (int x = left; x < left + width; ++x)
      if (image.at(x, y)[3]) return false;
  return true;
}

constexpr std::int64_t most_large_pixels = 96 << 20;  // 384 MB

}  // namespace

void Pictures::start() {
  layers_ = 1;
  layer_used_.assign(1, 2);  // the first rows hold white
  painter.device().resize_atlas(side_, layers_);
  const std::vector<std::uint8_t> white(4 * 4, 255);
  painter.device().write_atlas(0, 0, 0, 2, 2, white.data());
}

void Pictures::forget_all() {
  painter.flush();
  for (Shown& shown : shown_) let_go(shown);
  shown_.clear();
  free_.clear();
  shelves_.clear();
  if (!layer_used_.empty()) {
    std::fill(layer_used_.begin(), layer_used_.end(), 0);
    layer_used_[0] = 2;
  }
  used_area_ = lost_area_ = 0;
  ++edition_;
}

void Pictures::let_go(Shown& shown) {
  for (Grid& grid : shown.grids)
    for (const Grid::Cell& cell : grid.cells)
      if (cell.texture) {
        painter.device().free(cell.texture);
        large_pixels_ -= Grid::side * Grid::side;
      }
  lost_area_ += shown.area;
  shown = Shown();
}

void Pictures::forget(Sprite key, StoredSprite& sprite) {
  if (sprite.shown >= shown_.size() || shown_[sprite.shown].key != key.key()) return;
  painter.flush();
  let_go(shown_[sprite.shown]);
  free_.push_back(sprite.shown);
}

Pictures::Shown& Pictures::shown(Sprite key, StoredSprite& sprite) {
  if (sprite.shown < shown_.size()) {
    Shown& known = shown_[sprite.shown];
    if (known.key == key.key() && known.version == sprite.version) return known;
    if (known.key == key.key()) {
      painter.flush();
      let_go(known);
      known.key = key.key();
      known.version = sprite.version;
      return known;
    }
  }
  if (free_.empty()) {
    sprite.shown = static_cast<std::uint32_t>(shown_.size());
    shown_.emplace_back();
  } else {
    sprite.shown = free_.back();
    free_.pop_back();
  }
  Shown& made = shown_[sprite.shown];
  made.key = key.key();
  made.version = sprite.version;
  return made;
}

const Place& Pictures::frame(Sprite key, StoredSprite& sprite, int frame) {
  Shown* known = &shown(key, sprite);
  if (known->frames.size() != std::size_t(sprite.frames)) known->frames.assign(sprite.frames, Place());
  if (known->frames[frame].layer >= 0) return known->frames[frame];

  const auto on_card = [](const Place& each) { return each.layer >= 0; };
  Place place;
  if (const auto last = std::ranges::find_if(known->frames, on_card); last != known->frames.end() && is_film(sprite)) {
    painter.flush();
    place = std::exchange(*last, Place());
  } else {
    const std::uint32_t before = edition_;
    place = reserve(sprite.width, sprite.height);
    if (edition_ != before) {
      known = &shown(key, sprite);
      known->frames.assign(sprite.frames, Place());
    }
    known->area += std::int64_t(sprite.width) * sprite.height;
  }
  known->frames[frame] = place;
  if (painter.device().has_pixels()) {
    const Image& strip = sprite.strip();
    if (strip.empty()) {
      const Image nothing{sprite.width, sprite.height,
                          std::vector<std::uint8_t>(std::size_t(sprite.width) * sprite.height * 4)};
      send(place, nothing, 0, 0, sprite.width, sprite.height);
    } else {
      send(place, strip, frame * sprite.width, 0, sprite.width, sprite.height);
      // Long strips are read again should the atlas ever forget them.
      if (strip.pixels.size() > (1 << 18) && std::ranges::all_of(known->frames, on_card)) sprite.drop_strip();
    }
  }
  return known->frames[frame];
}

Texture Pictures::cell(Sprite key, StoredSprite& sprite, int frame, int column, int row) {
  const int columns = Grid::cells_along(sprite.width), rows = Grid::cells_along(sprite.height);
  const auto find = [&]() -> Grid::Cell& {
    Shown& known = shown(key, sprite);
    if (known.grids.size() != std::size_t(sprite.frames)) known.grids.assign(sprite.frames, Grid());
    Grid& grid = known.grids[frame];
    grid.cells.resize(std::size_t(columns) * rows);
    return grid.cells[std::size_t(row) * columns + column];
  };
  if (const Grid::Cell& cell = find(); cell.is_known) return cell.texture;
  if (large_pixels_ > most_large_pixels) forget_all();
  Grid::Cell& cell = find();
  cell.is_known = true;
  const Image& strip = sprite.strip();
  const int left = column * Grid::side, top = row * Grid::side;
  const int width = std::min(Grid::side, sprite.width - left), height = std::min(Grid::side, sprite.height - top);
  const int in_strip = frame * sprite.width + left;
  if (strip.empty() || empty_part(strip, in_strip, top, width, height)) return 0;
  cell.texture = painter.device().make(Grid::side, Grid::side);
  large_pixels_ += Grid::side * Grid::side;
  if (!painter.device().has_pixels()) return cell.texture;
  std::vector<std::uint8_t> pixels(std::size_t(Grid::side) * Grid::side * 4);
  for (int y = 0; y < Grid::side; ++y) {
    std::uint8_t* line = &pixels[std::size_t(y) * Grid::side * 4];
    weigh(strip.at(in_strip, top + std::min(y, height - 1)), line, width);
    for (int x = width; x < Grid::side; ++x) std::copy(line + (width - 1) * 4, line + width * 4, line + x * 4);
  }
  painter.device().write(cell.texture, 0, 0, Grid::side, Grid::side, pixels.data());
  return cell.texture;
}

Place Pictures::part(const Image& image, int left, int top, int width, int height) {
  const Place place = reserve(width, height);
  if (painter.device().has_pixels()) send(place, image, left, top, width, height);
  return place;
}

Place Pictures::reserve(int width, int height) {
  const int wide = width + 2, high = height + 2;
  Shelf* found = nullptr;
  for (Shelf& shelf : shelves_)
    if (shelf.used + wide <= side_ && shelf.height >= high && shelf.height <= high + high / 4 + 4 &&
        (!found || shelf.height < found->height))
      found = &shelf;
  for (int layer = 0; !found; ++layer) {
    if (layer == layers_) {
      if (layers_ == most_layers_ || lost_area_ * 3 > std::int64_t(side_) * side_ * layers_) {
        forget_all();
        layer = 0;
      } else {
        painter.flush();
        layers_ = std::min(layers_ * 2, most_layers_);
        layer_used_.resize(layers_, 0);
        painter.device().resize_atlas(side_, layers_);
      }
    }
    if (layer_used_[layer] + high > side_) continue;
    shelves_.push_back({layer, layer_used_[layer], high, 0});
    layer_used_[layer] += high;
    found = &shelves_.back();
  }
  Place place;
  place.left = float(found->used + 1) / side_;
  place.top = float(found->top + 1) / side_;
  place.right = float(found->used + 1 + width) / side_;
  place.bottom = float(found->top + 1 + height) / side_;
  place.layer = float(found->layer);
  found->used += wide;
  return place;
}

void Pictures::send(const Place& place, const Image& image, int left, int top, int width, int height) {
  static std::vector<std::uint8_t> pixels;
  const int wide = width + 2;
  pixels.resize(std::size_t(wide) * (height + 2) * 4);
  for (int y = 0; y < height + 2; ++y) {
    std::uint8_t* line = &pixels[std::size_t(y) * wide * 4];
    weigh(image.at(left, top + std::clamp(y - 1, 0, height - 1)), line + 4, width);
    std::copy(line + 4, line + 8, line);
    std::copy(line + width * 4, line + width * 4 + 4, line + width * 4 + 4);
  }
  painter.device().write_atlas(static_cast<int>(place.layer), static_cast<int>(place.left * side_ + 0.5f) - 1,
                               static_cast<int>(place.top * side_ + 0.5f) - 1, wide, height + 2, pixels.data());
}

}  // namespace picture
