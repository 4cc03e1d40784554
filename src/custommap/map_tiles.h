#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

#include "runtime/draw.h"
#include "runtime/value.h"

// The tiles of a map by their numbers, as long as its layers are being made.
class MapTiles {
 public:
  // Tells the player of tilesets that can't be read; their tiles are left out.
  explicit MapTiles(const Value& tilesets, const std::string& assets_folder = "");
  ~MapTiles();
  MapTiles(const MapTiles&) = delete;
  MapTiles& operator=(const MapTiles&) = delete;

  struct Tile {
    Sprite picture;
    draw::Part part;
  };
  std::optional<Tile> operator[](std::uint32_t number) const;  // none where nothing would be seen
  bool empty() const { return tilesets_.empty(); }

 private:
  struct Tileset {
    std::int64_t first, columns, rows;
    double tile_width, tile_height, margin, spacing;
    Sprite picture;
  };
  std::vector<Tileset> tilesets_;
};
