#pragma once

#include "text/text_table.h"

// A gnome protests while it is carried off (0 to 7), set down in the wrong place (8 to 11), put
// back (12, 13) and left behind (14 to 19). Maps reach this table by its name.
namespace text {

inline constexpr std::size_t encounters_count = 22;
extern const TextRow<encounters_count> EVERY_LANGUAGE(encounters);
extern const TextTable<encounters_count> encounters;

}  // namespace text
