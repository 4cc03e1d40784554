#pragma once

#include <string_view>

// Reads the player's own character from its file.
void config_player_load(std::string_view path);
