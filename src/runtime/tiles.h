#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <unordered_map>
#include <vector>

#include "runtime/draw.h"

// The tiles of a room's layer as one picture, however large the map. It keeps what it needs of the tiles'
// pictures, so those may be freed once it is made. Drawing costs what the view shows.
//
//   auto picture = LayerPicture::bake([&](LayerPicture::Tiles& tiles) {
//     tiles.put("spr_tiles_floor_wood", {0, 0, 16, 16}, x, y, 0);
//   });
class LayerPicture {
 public:
  // How map editors store a tile's flips: first mirrored over the diagonal, then over the other two.
  enum Flip : int { diagonal = 1, vertical = 2, horizontal = 4 };

  class Tiles {
   public:
    // A part of the sprite's first frame with its top left at a place of the layer, over those before it.
    // Turned tiles keep their centre.
    void put(Sprite picture, const draw::Part& part, double x, double y, int flips = 0);

   private:
    friend class LayerPicture;
    void put_in_pieces(Sprite picture, const draw::Part& part, double x, double y, int flips);
    explicit Tiles(LayerPicture& made) : made_(made) {}
    LayerPicture& made_;
    std::unordered_multimap<std::uint64_t, std::uint32_t> known_;
  };

  static std::shared_ptr<LayerPicture> bake(const std::function<void(Tiles&)>& paint);
  ~LayerPicture();

  void draw(double x, double y, Color tint = color::white, double alpha = 1);

 private:
  struct Look;
  struct Tile {
    float x, y;
    std::uint32_t look;
    int flips;
  };
  LayerPicture();
  void gather(int left, int top, int right, int bottom);

  static constexpr int block_ = 256;  // side of the squares in which tiles are looked up
  std::vector<Look> looks_;
  std::vector<Tile> tiles_;  // in the order of drawing
  std::unordered_map<std::uint64_t, std::vector<std::uint32_t>> blocks_;
  std::vector<std::uint32_t> shown_;  // tiles of the blocks in view
  int seen_[4] = {0, 0, 0, 0};
  std::uint32_t edition_ = 0;
};
