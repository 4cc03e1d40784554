#pragma once

#include <string_view>

// Loads a saved game and enters its room, where game_nload_room() does the rest. False when there is no such file or it
// is no save: then nothing has changed. It is false, too, for a custom map that is gone, which leads to the main menu.
bool game_nload(std::string_view path);
