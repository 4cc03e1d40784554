#pragma once

#include "text/text_table.h"

// Labels of the main menu, the pause menu, the save menu and the workshop, and the tips under the
// pause menu.
//
// - A label whose value is drawn beside it ends in ": "; the three volume labels and the two arcade
//   switches end in ":".
// - "Save " ends in a space: the slot's number follows it.
// - "<ENTER>" (French "<ENTRÉE>") and "<Alt>" become button pictures. A comma straight after
//   "<ENTER>" vanishes with it.
namespace text {

struct MenuTexts {
  TextRow<132> menu_text;
  TextRow<19> pause_text;
  TextRow<3> save_text;
  TextRow<12> workshop_text;
};

extern const MenuTexts menu_en, menu_ru, menu_fr, menu_by, menu_pl, menu_ua, menu_de, menu_hu,
    menu_cz, menu_es, menu_no;

extern const TextTable<132> menu_text;
extern const TextTable<19> pause_text;
extern const TextTable<3> save_text;
extern const TextTable<12> workshop_text;

}  // namespace text
