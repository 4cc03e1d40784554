#pragma once

#include "text/text_table.h"

// The campaign's dialogue, a page a line; a scene is a run of ids. Maps reach this table by its
// name and list the pages that a conversation shows.
//
//  91 to 131  Zoz, alone on her way: the party's end, caves, graveyard, her changed friends
// 132 to 194  Zoz and Abel at the organ: he judges her and shows her the door home
// 195 to 218  Zoz broods over his verdict
// 219 to 280  her friends at the table don't believe her
// 281 to 295  she turns on them
// 296 to 315  or comes to herself
// 316 to 322  doubts; something is wrong in the cave
// 323 to 372  Zoz and Abel by the door home: he consoles her
//
// Remembered speech stands between doubled apostrophes. Maps and saves count from the first id on, so
// those before stay empty.
namespace text {

inline constexpr std::size_t first_dialogue = 91, dialogue_count = 373;
extern const TextRow<dialogue_count> EVERY_LANGUAGE(diag);
extern const TextTable<dialogue_count> diag;

}  // namespace text
