#pragma once

#include "text/text_table.h"

// The help screen: its ten topics and the pieces that its pages are made of. Key markers and live
// values stand between the pieces.
//
// - A piece before a key ends in a space, one after a key begins with a space, a comma or a full
//   stop.
// - The key lists of the three control schemes (46 to 48) have a line for each action: markers,
//   " - ", label. A key has the same marker in all three.
namespace text {

struct HelpTexts {
  TextRow<10> help_paragraph;
  TextRow<59> help_text;
};

extern const HelpTexts help_en, help_ru, help_fr, help_by, help_pl, help_ua, help_de, help_hu,
    help_cz, help_es, help_no;

extern const TextTable<10> help_paragraph;
extern const TextTable<59> help_text;

}  // namespace text
