#pragma once

#include <string>
#include <string_view>

// The path of a file that a map refers to. Map makers write the folder: "" the map's own, "%/…" below the save
// directory, ">/…" below the workshop's items, any other beside the map. Outside custom maps the game's own folder of
// that kind ("sprites") serves for "" and for folders beside the map.
std::string get_file_dir_of_asset(std::string_view kind_folder, std::string_view assets_folder, std::string_view name,
                                  std::string_view extension, bool use_entry_map = false);
