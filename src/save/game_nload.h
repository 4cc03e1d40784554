#pragma once

#include <string_view>

// Loads a saved game and enters its room. False when the file is none.
bool game_nload(std::string_view path);
