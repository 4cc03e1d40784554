#pragma once

#include "text/text_table.h"

// The narrator of the deathrun announces the goal and each lap's new rule. Maps reach this table by
// its name.
namespace text {

namespace deathrun {
inline constexpr std::size_t count = 21;
extern const TextRow<count> EVERY_LANGUAGE();
}  // namespace deathrun
extern const TextTable<deathrun::count> deathrun_message;

}  // namespace text
