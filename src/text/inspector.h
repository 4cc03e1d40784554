#pragma once

#include "text/text_table.h"

// Names of the things under the aim cursor, one short line at the bottom of the screen. Things name
// an entry by "#" and its id.
//
// Entry 159 is empty: the level writes a thing's own label there, in its own copy of the table.
namespace text {

extern const TextRow<173> exploreables_en, exploreables_ru, exploreables_fr, exploreables_by,
    exploreables_pl, exploreables_ua, exploreables_de, exploreables_hu, exploreables_cz,
    exploreables_es, exploreables_no;

extern const TextTable<173> exp_objects;

}  // namespace text
