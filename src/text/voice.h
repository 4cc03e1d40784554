#pragma once

#include "text/text_table.h"

// What the heroine says in passing, shown while her voice plays: four lines each for a kill, an
// angry kill, a kill as a maniac, a burst body, a burst body as a maniac, a locked door, an empty
// cabinet, the way back from hell and the way back as a maniac.
//
// A sound without words is one word in capitals and brackets.
namespace text {

extern const TextRow<36> vo_en, vo_ru, vo_fr, vo_by, vo_pl, vo_ua, vo_de, vo_hu, vo_cz, vo_es,
    vo_no;

extern const TextTable<36> player_vo;

}  // namespace text
