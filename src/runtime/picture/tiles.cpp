#include "runtime/tiles.h"

#include <algorithm>
#include <cmath>

#include "runtime/picture/quads.h"

using namespace picture;

// A tile's picture, kept apart from the sprite that it came from.
struct LayerPicture::Look {
  std::uint32_t sprite;
  draw::Part part;
  Image pixels;  // none without a picture on the screen
  Place place;
};

namespace {

constexpr double largest_piece = Pictures::largest_in_atlas;

std::uint64_t block_key(int column, int row) {
  return std::uint64_t(std::uint32_t(row)) << 32 | std::uint32_t(column);
}

// What lies beyond the sprite's edges is transparent.
Image cut_out(const Image& from, const draw::Part& part) {
  Image made{int(part.width), int(part.height), {}};
  made.pixels.resize(std::size_t(made.width) * made.height * 4);
  for (int y = 0; y < made.height; ++y)
    for (int x = 0; x < made.width; ++x) {
      const int source_x = int(part.left) + x, source_y = int(part.top) + y;
      if (source_x < 0 || source_y < 0 || source_x >= from.width || source_y >= from.height) continue;
      std::copy_n(from.at(source_x, source_y), 4, made.at(x, y));
    }
  return made;
}

}  // namespace

LayerPicture::LayerPicture() = default;
LayerPicture::~LayerPicture() {
  if (edition_ != pictures.edition()) return;
  for (const Look& look : looks_)
    if (look.place.layer >= 0) pictures.give_up(look.part.width * look.part.height);
}

std::shared_ptr<LayerPicture> LayerPicture::bake(const std::function<void(Tiles&)>& paint) {
  std::shared_ptr<LayerPicture> made(new LayerPicture);
  Tiles tiles(*made);
  paint(tiles);
  return made;
}

void LayerPicture::Tiles::put(Sprite picture, const draw::Part& part, double x, double y, int flips) {
  StoredSprite* sprite = sprite_store::find(picture);
  if (!sprite || part.width < 1 || part.height < 1) return;
  if (part.width > largest_piece || part.height > largest_piece) return put_in_pieces(picture, part, x, y, flips);
  std::uint32_t look = static_cast<std::uint32_t>(made_.looks_.size());
  const std::uint64_t key = std::uint64_t(picture.key()) << 32 | std::uint32_t(part.top) << 16 | std::uint32_t(part.left);
  for (auto [known, end] = known_.equal_range(key); known != end; ++known) {
    const Look& other = made_.looks_[known->second];
    if (other.part.width == part.width && other.part.height == part.height) look = known->second;
  }
  if (look == made_.looks_.size()) {
    known_.emplace(key, look);
    made_.looks_.push_back({picture.key(), part, {}, {}});
    if (painter.device().has_pixels()) made_.looks_.back().pixels = cut_out(sprite->strip(), part);
  }
  const std::uint32_t number = static_cast<std::uint32_t>(made_.tiles_.size());
  made_.tiles_.push_back({float(x), float(y), look, flips});

  // A turned tile may reach as far as its longer side.
  const double reach = std::max(part.width, part.height);
  const double middle_x = x + part.width / 2, middle_y = y + part.height / 2;
  const auto block = [](double at) { return int(std::floor(at / block_)); };
  for (int row = block(middle_y - reach / 2); row <= block(middle_y + reach / 2 - 0.01); ++row)
    for (int column = block(middle_x - reach / 2); column <= block(middle_x + reach / 2 - 0.01); ++column)
      made_.blocks_[block_key(column, row)].push_back(number);
}

// Each piece goes where it lies in the turned whole. What lies beyond the sprite needs none.
void LayerPicture::Tiles::put_in_pieces(Sprite picture, const draw::Part& part, double x, double y, int flips) {
  const double right = std::min(part.left + part.width, sprites::width(picture));
  const double bottom = std::min(part.top + part.height, sprites::height(picture));
  const double middle_x = part.left + part.width / 2, middle_y = part.top + part.height / 2;
  for (double top = part.top; top < bottom; top += largest_piece)
    for (double left = part.left; left < right; left += largest_piece) {
      const draw::Part piece{left, top, std::min(right - left, largest_piece), std::min(bottom - top, largest_piece)};
      double from_middle_x = left + piece.width / 2 - middle_x, from_middle_y = top + piece.height / 2 - middle_y;
      if (flips & diagonal) std::swap(from_middle_x, from_middle_y);
      if (flips & horizontal) from_middle_x = -from_middle_x;
      if (flips & vertical) from_middle_y = -from_middle_y;
      put(picture, piece, x + (part.width - piece.width) / 2 + from_middle_x,
          y + (part.height - piece.height) / 2 + from_middle_y, flips);
    }
}

void LayerPicture::gather(int left, int top, int right, int bottom) {
  const int seen[4] = {left, top, right, bottom};
  if (std::equal(std::begin(seen), std::end(seen), seen_)) return;
  std::copy(std::begin(seen), std::end(seen), seen_);
  shown_.clear();
  const auto show = [&](const std::vector<std::uint32_t>& block) {
    shown_.insert(shown_.end(), block.begin(), block.end());
  };
  // From far away there is more to see than there are tiles.
  if (double(right - left) * (bottom - top) > double(blocks_.size())) {
    for (const auto& [key, block] : blocks_) {
      const int column = int(std::uint32_t(key)), row = int(key >> 32);
      if (column >= left && column < right && row >= top && row < bottom) show(block);
    }
  } else {
    for (int row = top; row < bottom; ++row)
      for (int column = left; column < right; ++column)
        if (const auto found = blocks_.find(block_key(column, row)); found != blocks_.end()) show(found->second);
  }
  std::sort(shown_.begin(), shown_.end());
  shown_.erase(std::unique(shown_.begin(), shown_.end()), shown_.end());
}

void LayerPicture::draw(double x, double y, Color tint, double alpha) {
  if (tiles_.empty() || painter.invisible(alpha)) return;
  const Box seen = painter.visible();
  if (!std::isfinite(seen.left + seen.top + seen.right + seen.bottom)) return;
  const auto block = [](double at) { return int(std::floor(std::clamp(at, -1e9, 1e9) / block_)); };
  gather(block(seen.left - x), block(seen.top - y), block(seen.right - x) + 1, block(seen.bottom - y) + 1);

  const std::uint32_t ink = painter.ink(tint, alpha);
  for (std::uint32_t number : shown_) {
    const Tile& tile = tiles_[number];
    Look& look = looks_[tile.look];
    const double wide = look.part.width, high = look.part.height;
    const double left = x + tile.x, top = y + tile.y;
    if (left - high > seen.right || top - wide > seen.bottom || left + wide + high < seen.left ||
        top + wide + high < seen.top)
      continue;
    if (edition_ != pictures.edition()) {
      for (Look& each : looks_) each.place.layer = -1;
      edition_ = pictures.edition();
    }
    if (look.place.layer < 0) {
      look.place = pictures.part(look.pixels, 0, 0, int(wide), int(high));
      edition_ = pictures.edition();
    }
    Vertex* quad = painter.quads(1, look.place.texture);
    if (!quad) return;
    const bool turned = tile.flips & diagonal;
    const double half_wide = (turned ? high : wide) / 2, half_high = (turned ? wide : high) / 2;
    const double middle_x = left + wide / 2, middle_y = top + high / 2;
    for (int corner = 0; corner < 4; ++corner) {
      bool right = corner == 1 || corner == 2, lower = corner >= 2;
      const float u = right ? look.place.right : look.place.left, v = lower ? look.place.bottom : look.place.top;
      if (turned) std::swap(right, lower);
      if (tile.flips & horizontal) right = !right;
      if (tile.flips & vertical) lower = !lower;
      set(quad[corner], middle_x + (right ? half_wide : -half_wide), middle_y + (lower ? half_high : -half_high), u, v,
          ink, look.place.layer);
    }
  }
}
