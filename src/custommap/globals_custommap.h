#pragma once

#include <string>

#include "core/progress.h"

GLOBAL_SAVED(std::string, custommap_name, "")        // the map's path
GLOBAL_SAVED(std::string, custommap_folder, "")      // its folder with a trailing "/"
GLOBAL_OF_PROGRESS(std::string, entry_custommap_name, "")  // the first map of its chain
GLOBAL_OF_GAME(bool, rich_presence_show_only_entry_custommap_name, false)  // friends don't see the chain's current map
GLOBAL_OF_GAME(int, prefabers_unique_id, 0)             // prefabs loaded as unique ones so far
GLOBAL_OF_GAME(std::string, prefabers_unique_id_last, "000000000")  // nine digits that tell the last prefab from others

// For the things of the prefab that is being loaded, or was loaded last.
GLOBAL(InstanceRef, prefabers_last_load_prefaber, InstanceRef())
GLOBAL(ListRef, prefabers_last_arguments, std::make_shared<List>())

GLOBAL(std::string, custommap_current, "")  // the last that was read, or tried
GLOBAL(Value, custommap_struct, -1)         // what was read, until the room is built from it

// What maps and prefabs brought into rooms, until the next end of a custom map.
GLOBAL(ListRef, custommap_assets, std::make_shared<List>())       // pictures
GLOBAL(ListRef, custommap_backgrounds, std::make_shared<List>())  // numbers of the layers that show one
GLOBAL(ListRef, custommap_layers, std::make_shared<List>())       // numbers of layers

// Maps among the player's workshop items: ">/item/map".
GLOBAL(ListRef, workshop_custommaps_array, std::make_shared<List>())
GLOBAL(int, workshop_custommaps_array_length, 0)
GLOBAL(std::string, workshop_custommaps, "")    // all of them, one after another
GLOBAL(std::string, steam_workshop_folder, "")  // with a trailing "/"; "" when unknown
