#pragma once

#include "text/text_table.h"

// A gnome protests while it is carried off (0 to 7), set down in the wrong place (8 to 11), put
// back (12, 13) and left behind (14 to 19). Maps reach this table by its name.
namespace text {

extern const TextRow<22> encounters_en, encounters_ru, encounters_fr, encounters_by, encounters_pl,
    encounters_ua, encounters_de, encounters_hu, encounters_cz, encounters_es, encounters_no;

extern const TextTable<22> encounters;

}  // namespace text
