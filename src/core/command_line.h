#pragma once

#include "runtime/asset.h"

// Carries out what the program was started with; the room that it asks for, if any.
Room game_parse_and_execute_start_parameters();
