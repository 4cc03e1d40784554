#pragma once

#include <string>
#include <vector>

#include "runtime/globals.h"
#include "runtime/instance.h"

GLOBAL(bool, force_gm_to_tiled_dump_prettify_output, false)  // for people to read

// A running room, or some of its things, as a map of the Tiled editor: it opens there, and as a custom map or a prefab.
struct TiledDump {
  bool one_layer = false;       // all things on one layer, or on those of the room
  bool keep_strange = false;    // values that no map can carry are written as texts, or left out
  bool every_variable = false;  // also of the game's own machinery: for people who look for a fault
  bool with_globals = false;    // as properties of the map
  double offset_x = 0, offset_y = 0;  // of the written places
  List first_layers = {};       // behind those with things
};
Value image_layer(double id, const std::string& name, const std::string& image, double depth);  // for first_layers

std::string gm_to_tiled_dump(const TiledDump& how);  // everything that is active
std::string gm_to_tiled_dump(const std::vector<Instance*>& instances, const TiledDump& how);

// Once the game has written all pictures of a map: whoever paints on one changes its date.
void date_pictures_of_dump(const std::string& map);

// Whether Tiled has saved the map last, and not the game.
bool is_drawn_by_hand(const std::string& map);
// The name, without ".tmj", by which the game saves a map there. One that its player has saved from Tiled since, or
// whose pictures they have painted on, keeps the usual name, and the new one bears a number.
std::string name_of_dump(const std::string& folder, const std::string& usual);
