#pragma once

#include <string>

#include "custommap/map_layers.h"

// The pictures and tiles that prefabs lay into rooms. Saved games remember them by their prefab, and lay them again
// without its things, which they know.
struct PrefabSource {
  std::string name, assets_folder;
  std::string storage = {};  // its text instead, if it isn't in a file
};

void create_layers_of_prefab(const Record& prefab, const PrefabSource& source, const Placement& how);

Value layers_of_prefabs();  // that still lie in the running room
void lay_again(const Value& layers_of_prefabs);
