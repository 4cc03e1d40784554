#pragma once

#include <string>

#include "runtime/value.h"

// A prefab is a group of things in a map of its own, whose file's name begins with "!prefab".
inline constexpr std::string_view prefab_prefix = "!prefab";

std::string prefab_path(const std::string& name, const std::string& assets_folder);

// Null when there is none; the map's maker has been told why. A cached file is read once in a level.
RecordRef read_prefab(const std::string& name, const std::string& assets_folder, bool cached);
RecordRef prefab_in_storage(const std::string& text);
