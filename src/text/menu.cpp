#include "text/menu.h"

namespace text {

template <std::size_t COUNT>
static constexpr TextTable<COUNT> every_language(TextRow<COUNT> MenuTexts::*part) {
  return {menu_en.*part, menu_ru.*part, menu_fr.*part, menu_by.*part, menu_pl.*part, menu_ua.*part,
          menu_de.*part, menu_hu.*part, menu_cz.*part, menu_es.*part, menu_no.*part};
}

constinit const TextTable<132> menu_text = every_language(&MenuTexts::menu_text);
constinit const TextTable<19> pause_text = every_language(&MenuTexts::pause_text);
constinit const TextTable<3> save_text = every_language(&MenuTexts::save_text);
constinit const TextTable<12> workshop_text = every_language(&MenuTexts::workshop_text);

}  // namespace text
