#pragma once

#include "text/text_table.h"

// What the heroine says in passing, shown while her voice plays: four lines each for a kill, an
// angry kill, a kill as a maniac, a burst body, a burst body as a maniac, a locked door, an empty
// cabinet, the way back from hell and the way back as a maniac.
//
// A sound without words is one word in capitals and brackets.
namespace text {

inline constexpr std::size_t voice_count = 36;
extern const TextRow<voice_count> EVERY_LANGUAGE(vo);
extern const TextTable<voice_count> player_vo;

}  // namespace text
