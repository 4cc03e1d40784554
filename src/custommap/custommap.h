#pragma once

#include <string_view>

#include "core/custom_maps.h"
#include "runtime/value.h"

// A map or a prefab as it was read; null unless it is one, with the sizes that every map has.
const Record* sized_map(const Value& parsed);

inline constexpr std::string_view end_of_step = "//--------------------------------------------------//";  // in the log

// Frees what custom maps brought along, at the end of their room.
void custommap_clear();

// From the first map of its chain, as a new game; a map that can't be played leads to the main menu.
void restart_custommap();
