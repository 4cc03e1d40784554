#pragma once

#include <string>

#include "runtime/globals.h"

// What the distribution service knows of the player.
GLOBAL(std::string, steam_player_id, "")
GLOBAL(std::string, steam_app_id, "")
GLOBAL(std::string, steam_presence, "")  // the last status that was told
