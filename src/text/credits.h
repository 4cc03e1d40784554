#pragma once

#include <array>
#include <string>
#include <string_view>

#include "text/text_table.h"

// The end credits: the roll of each language as one long text.
namespace text {

// What a language adds to the names: headings (capitals), the thanks, and its own translators.
struct CreditsTexts {
  std::string_view a_game_by = {};    // opens the roll, before the director's name; or else
  std::string_view game_design = {};  // a section of its own names the director
  std::string_view programming;
  std::string_view graphics;
  std::string_view level_design;
  std::string_view sound_design;
  std::string_view music;
  std::string_view beta_testing;
  std::string_view character_design;
  std::string_view heroine;  // her name, beside the person who designed her
  std::string_view localisation = {};
  std::array<std::string_view, 2> translators = {};
  std::string_view supporters;
  std::string_view thanks;
};

extern const CreditsTexts EVERY_LANGUAGE(credits);

// The rolls of all languages.
std::array<std::string, language::count> credits_lang();

// Present and former supporters, each name after a line break and `gap` empty lines.
std::string credits_get_patrons(int gap = 3);
std::string credits_get_legacy_patrons(int gap = 3);

}  // namespace text
