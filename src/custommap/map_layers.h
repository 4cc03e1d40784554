#pragma once

#include <optional>
#include <string>

#include "runtime/value.h"

// How the layers of a map or a prefab come into the room.
struct Placement {
  bool image_layers = true, tile_layers = true, things = true;
  double x = 0, y = 0;                       // where its things stand; pictures and tiles keep their places
  bool make_unique = false;                  // texts get the last unique id in its place
  std::optional<std::string> assets_folder;  // where pictures lie, and where its things will look for theirs
  std::string tiles_folder;                  // where the pictures of tilesets lie that aren't beside the map
};

// The room's next end of a custom map frees them. `map` has its sizes (sized_map).
void create_layers_using_array_of_structs(const Record& map, const Placement& how = {});
