#pragma once

#include <cstdint>
#include <vector>

#include "runtime/assets/sprite_store.h"
#include "runtime/picture/device.h"

namespace picture {

// A rectangle of a texture. The edge pixels are repeated around it, so that turned and smoothed pictures end where
// they should.
struct Place {
  float left = 0, top = 0, right = 0, bottom = 0;
  float layer = -1;  // below 0: not there yet
  Texture texture = 0;
};

// A picture that is too large for the atlas, as cells of their own, from the top row on. They are sent as they come into
// view: of a map's picture that is a small part.
struct Grid {
  static constexpr int side = 1024;
  static int cells_along(int length) { return (length + side - 1) / side; }
  struct Cell {
    Texture texture = 0;  // none without a visible pixel
    bool is_known = false;
  };
  std::vector<Cell> cells;
};

// Where the pictures of sprites and tiles lie on the graphics card. Frames are sent one by one when they are first
// drawn; of a film only the one that is shown lies there. When the atlas is full, everything is forgotten and comes
// again as it is needed.
class Pictures {
 public:
  void start();
  void forget_all();
  std::uint32_t edition() const { return edition_; }  // places of an earlier one are void

  static constexpr int largest_in_atlas = 1022;
  static bool fits_atlas(int width, int height) { return width <= largest_in_atlas && height <= largest_in_atlas; }
  static bool is_film(const StoredSprite& sprite) { return sprite.pixels() > smallest_film_; }

  const Place& frame(Sprite key, StoredSprite& sprite, int frame);
  Texture cell(Sprite key, StoredSprite& sprite, int frame, int column, int row);  // of a large one; 0 if it shows nothing
  Place part(const Image& image, int left, int top, int width, int height);  // precondition: it fits the atlas
  void forget(Sprite key, StoredSprite& sprite);
  void give_up(double area) { lost_area_ += static_cast<std::int64_t>(area); }  // of parts that nobody draws any more

 private:
  struct Shown {
    std::uint32_t key = 0, version = 0;
    std::vector<Place> frames;
    std::vector<Grid> grids;
    std::int64_t area = 0;  // in the atlas
  };
  struct Shelf {
    int layer, top, height, used;
  };
  Shown& shown(Sprite key, StoredSprite& sprite);
  void let_go(Shown& shown);
  Place reserve(int width, int height);
  void send(const Place& place, const Image& image, int left, int top, int width, int height);

  static constexpr int side_ = 2048, most_layers_ = 8;    // 128 MB
  static constexpr std::int64_t smallest_film_ = 5 << 19;  // pixels
  std::vector<Shown> shown_;
  std::vector<std::uint32_t> free_;  // numbers of freed sprites
  std::vector<Shelf> shelves_;
  int layers_ = 0;
  std::vector<int> layer_used_;  // rows of each layer
  std::int64_t used_area_ = 0, lost_area_ = 0;
  std::int64_t large_pixels_ = 0;
  std::uint32_t edition_ = 1;
};

extern Pictures& pictures;

}  // namespace picture
