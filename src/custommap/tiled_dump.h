#pragma once

#include <string>

#include "runtime/instance.h"

// A room as a map of the Tiled editor.
struct TiledDump {
  const ObjectType* what = &Instance::type();
  bool one_layer = false;         // all objects on one layer, or one for each layer of the room
  bool keep_strange = false;      // values that are no JSON are written, too
  bool every_variable = false;    // or only the common ones
  bool with_globals = false;      // as properties of the map
  double offset_x = 0, offset_y = 0;
  List first_layers;
};
std::string gm_to_tiled_dump(const TiledDump& dump);
