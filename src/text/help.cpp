#include "text/help.h"

namespace text {

template <std::size_t COUNT>
static constexpr TextTable<COUNT> every_language(TextRow<COUNT> HelpTexts::*part) {
  return {help_en.*part, help_ru.*part, help_fr.*part, help_by.*part, help_pl.*part, help_ua.*part,
          help_de.*part, help_hu.*part, help_cz.*part, help_es.*part, help_no.*part};
}

constinit const TextTable<10> help_paragraph = every_language(&HelpTexts::help_paragraph);
constinit const TextTable<59> help_text = every_language(&HelpTexts::help_text);

}  // namespace text
