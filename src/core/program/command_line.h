#pragma once

#include "runtime/asset.h"
#include "runtime/globals.h"

GLOBAL(ListRef, cached_argv, std::make_shared<List>())  // what the program was started with, for its reports

// Carries out what the program was started with; the room that it asks for, if any.
Room game_parse_and_execute_start_parameters();
