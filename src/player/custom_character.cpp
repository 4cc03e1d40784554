#include "player/custom_character.h"

void config_player_load(std::string_view) {}
