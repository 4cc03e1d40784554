#pragma once

#include "text/text_table.h"

// The narrator of the deathrun announces the goal and each lap's new rule. Maps reach this table by
// its name.
namespace text {

inline constexpr std::size_t deathrun_count = 21;
extern const TextRow<deathrun_count> EVERY_LANGUAGE(deathrun);
extern const TextTable<deathrun_count> deathrun_message;

}  // namespace text
