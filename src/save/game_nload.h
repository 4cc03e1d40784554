#pragma once

#include <string_view>

// Loads a saved game and enters its room, where game_nload_room() does the rest. False when the file is missing or none:
// then nothing has changed. A custom map that is gone leads to the main menu.
bool game_nload(std::string_view path);
