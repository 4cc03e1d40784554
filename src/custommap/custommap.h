#pragma once

#include <string>
#include <string_view>

#include "runtime/value.h"

// Reads a map of the Tiled editor and prepares rm_custommap for it. False after it told the player what is wrong.
bool custommap_load(const std::string& path);
bool custommap_load();  // the map in custommap_name

// The file's name without folder and without everything from its first "." on; "" when there is no such file.
// A pattern ("maps/*.tmj") means the first that fits.
std::string custommap_get_name(std::string_view path);

// Maps whose names begin with "!hidden_" or "!hidden" are in no list; nobody sees that part of the name.
std::string remove_hidden_prefix_from_custommap_name(std::string_view name);

// A map or a prefab as it was read; null unless it is one, with the sizes that every map has.
const Record* sized_map(const Value& parsed);

std::string folder_of_map(std::string_view path);  // up to and including the last "/"

inline constexpr std::string_view end_of_step = "//--------------------------------------------------//";  // in the log

// Frees what custom maps brought along, at the end of their room.
void custommap_clear();

// From the first map of its chain, as a new game; a map that can't be played leads to the main menu.
void restart_custommap();
