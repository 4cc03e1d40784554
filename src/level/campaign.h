#pragma once

#include "runtime/asset.h"

// The story's levels. It ends in one of the last two, or where it began.
inline constexpr Room campaign[] = {
    "rm_level_intro",       "rm_level_mansion",   "rm_level_industrial", "rm_level_cave",
    "rm_level_crystal",     "rm_level_graveyard", "rm_level_factory",    "rm_level_cathedral",
    "rm_level_pandemonium", "rm_level_organ",     "rm_level_final",      "rm_level_outro"};
