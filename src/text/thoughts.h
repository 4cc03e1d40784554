#pragma once

#include "text/text_table.h"

// What the player thinks in passing where a level teaches something: in the wood on the way home (0 to 7, 13, 34, 40),
// in the house (8, 12, 26 to 30), in the personal hell (9 to 11), in the mansion's collection (14 to 16), from the cave
// to the factory (17 to 21), in the cathedral (22, 23, 41), in hell (24, 25, 31, 32) and before a horror (33). 35 to 39
// are what her friends answer at home. Maps reach this table by its name.
namespace text {

extern const TextRow<74> thoughts_en, thoughts_ru, thoughts_fr, thoughts_by, thoughts_pl, thoughts_ua, thoughts_de,
    thoughts_hu, thoughts_cz, thoughts_es, thoughts_no;

extern const TextTable<74> thoughts;

}  // namespace text
