#pragma once

#include <optional>
#include <string>

#include "custommap/map_tiles.h"
#include "runtime/value.h"

// How the layers of a map come into the room.
struct LayersOfMap {
  const MapTiles& tiles;
  double map_width, map_height;    // pixels
  double tile_width, tile_height;
  bool make_image_layers = true, make_tile_layers = true;
  double offset_x = 0, offset_y = 0;         // of the things on them
  bool make_unique = false;                  // texts get the last unique id in its place
  std::optional<std::string> assets_folder;  // where pictures lie, and where its things will look for theirs
};

// Nothing happens when `layers` is no list. The room's next end of a custom map frees them.
void create_layers_using_array_of_structs(const Value& layers, const LayersOfMap& how);
