#pragma once

#include <string>

// Saves the game as it is. False when the file can't be written; an older one is then whole.
[[nodiscard]] bool game_nsave(const std::string& path);
