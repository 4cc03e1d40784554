#pragma once

#include <string>
#include <string_view>

#include "core/custom_maps.h"
#include "runtime/value.h"

// A map or a prefab as it was read; null unless it is one, with the sizes that every map has.
const Record* sized_map(const Value& parsed);

inline constexpr std::string_view end_of_step = "//--------------------------------------------------//";  // in the log

void choose_custommap(std::string path);  // custommap_name and custommap_folder tell of it from now on

// Reads the map in custommap_name, which a saved game names. It may lie elsewhere on the disk, where the player once
// opened it; but the save may come from a stranger. So its folder is opened only if the map is one, only to be read, and
// until the player is back in the main menu.
bool custommap_load_from_anywhere();

// A map may keep what was reached in it as it is left. Whoever changes the game before its room ends tells it first.
void tell_custommap_of_its_end();

// Frees what custom maps brought along, at the end of their room.
void custommap_clear();

// From the first map of its chain, as a new game; a map that can't be played leads to the main menu.
void restart_custommap();
void go_back_to_first_map_of_chain();
void enter_custommap_as_new_game();  // the one that was loaded
