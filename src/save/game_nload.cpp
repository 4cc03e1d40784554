#include "save/game_nload.h"

bool game_nload(std::string_view) { return false; }
