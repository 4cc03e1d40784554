#pragma once

#include "text/text_table.h"

// What the heroine says in passing, shown while her voice plays: four lines each for a kill, an
// angry kill, a kill as a maniac, a burst body, a burst body as a maniac, a locked door, an empty
// cabinet, the way back from hell and the way back as a maniac.
//
// A sound without words is one word in capitals and brackets.
namespace text {

namespace voice {
inline constexpr std::size_t count = 36;
extern const TextRow<count> EVERY_LANGUAGE();
}  // namespace voice
extern const TextTable<voice::count> player_vo;

}  // namespace text
