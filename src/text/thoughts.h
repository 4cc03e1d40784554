#pragma once

#include "text/text_table.h"

// What she thinks in passing where a level teaches or tells something, and what her friends answer at home. Maps reach
// this table by its name and its pages by their numbers, so new ones go to the end.
namespace text {

inline constexpr std::size_t thoughts_count = 134;  // one more for each new thought

extern const TextRow<thoughts_count> thoughts_en, thoughts_ru, thoughts_fr, thoughts_by, thoughts_pl, thoughts_ua,
    thoughts_de, thoughts_hu, thoughts_cz, thoughts_es, thoughts_no;

extern const TextTable<thoughts_count> thoughts;

}  // namespace text
