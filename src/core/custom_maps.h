#pragma once

#include <string>
#include <string_view>

// What all parts of the game know of custom maps; custommap/ reads them.

// The file's name without folder and without everything from its first "." on; "" when there is no such file.
// A pattern ("maps/*.tmj") means the first that fits.
std::string custommap_get_name(std::string_view path);

// Maps whose names begin with "!hidden_" or "!hidden" are in no list; nobody sees that part of the name.
std::string remove_hidden_prefix_from_custommap_name(std::string_view name);

std::string folder_of_map(std::string_view path);  // up to and including the last "/"

// Reads a map of the Tiled editor and prepares rm_custommap for it. False after it told the player what is wrong.
bool custommap_load(const std::string& path);
bool custommap_load();  // the map in custommap_name
