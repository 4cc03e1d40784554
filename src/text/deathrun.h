#pragma once

#include "text/text_table.h"

// The narrator of the deathrun announces the goal and each lap's new rule. Maps reach this table by
// its name.
namespace text {

extern const TextRow<21> deathrun_en, deathrun_ru, deathrun_fr, deathrun_by, deathrun_pl,
    deathrun_ua, deathrun_de, deathrun_hu, deathrun_cz, deathrun_es, deathrun_no;

extern const TextTable<21> deathrun_message;

}  // namespace text
