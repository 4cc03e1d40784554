#pragma once

#include "text/text_table.h"

// Labels of a run's figures on the level-end, death and end-of-run screens and on saved games:
// kills, items, time, secrets, laps, the mark of a random run, souls saved, souls destroyed, score.
namespace text {

extern const TextRow<9> stats_en, stats_ru, stats_fr, stats_by, stats_pl, stats_ua, stats_de,
    stats_hu, stats_cz, stats_es, stats_no;

extern const TextTable<9> stats;

}  // namespace text
