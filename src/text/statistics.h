#pragma once

#include "text/text_table.h"

// Labels of a run's figures on the level-end, death and end-of-run screens and on saved games. Maps reach this table by
// its name and its texts by their numbers, so new ones go to the end.
namespace text {

namespace figure {
enum Id : int { kills, items, time, secrets, laps, random_run, souls_saved, souls_destroyed, score, count };
extern const TextRow<count> EVERY_LANGUAGE(stats);
}  // namespace figure
extern const TextTable<figure::count> stats;

}  // namespace text
