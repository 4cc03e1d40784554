#pragma once

#include "text/text_table.h"

// Notices of the level HUD, the death screen, pickups, keys and doors. Maps reach this table by its
// name.
//
// - "#" breaks the line where a notice has several.
// - The notice about switched-off achievements ends in the name of the flag that does it.
namespace text {

extern const TextRow<63> extras_en, extras_ru, extras_fr, extras_by, extras_pl, extras_ua,
    extras_de, extras_hu, extras_cz, extras_es, extras_no;

extern const TextTable<63> extra_misc;

}  // namespace text
