#pragma once

#include "text/text_table.h"

// Names of the things under the aim cursor, one short line at the bottom of the screen. Things name
// an entry by "#" and its id.
//
// Entry 159 is empty: the level writes a thing's own label there, in its own copy of the table.
namespace text {

inline constexpr std::size_t names_count = 173;  // one more for each new thing with a name
extern const TextRow<names_count> EVERY_LANGUAGE(exploreables);
extern const TextTable<names_count> exp_objects;

}  // namespace text
