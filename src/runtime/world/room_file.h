#pragma once

#include <optional>
#include <string>
#include <vector>

#include "runtime/value.h"

// A built-in room as its map file tells it: the JSON format of the Tiled map editor, in assets/rooms.
struct RoomFile {
  struct Object {
    std::string type;
    double x = 0, y = 0;                   // where the origin of its sprite stands
    std::optional<double> width, height;   // its drawn size; none: as its type has it
    double angle = 0;
    bool visible = true;
    Sprite sprite;  // the picture that it was placed with; none for rectangles and points
    Record properties;
  };
  // A picture in a tile's or object's place: a frame of a sprite of the game.
  struct Tile {
    std::string sprite;
    double left = 0, top = 0, width = 0, height = 0;
    std::string type;  // of the objects that show it
  };
  struct Layer {
    std::string name;
    double depth = 0, x = 0, y = 0;
    bool visible = true;
    std::vector<std::uint32_t> cells;  // global tile ids, row by row; empty for other kinds of layer
    std::string image;                 // the sprite of an image layer
    std::vector<Object> objects;
  };

  double width = 0, height = 0, tile_width = 16, tile_height = 16;
  int columns = 0;
  std::string map_class;
  Record properties;
  std::vector<Layer> layers;  // the rearmost first
  std::vector<std::optional<Tile>> tiles;  // by global id

  static RoomFile read(const std::string& absolute_path);  // throws an Error that names the file
};
