#pragma once

#include <array>
#include <cstddef>
#include <span>
#include <string_view>

#include "text/languages.h"

// The game's texts stand in tables: first the language, then the text's name or, where maps write them, its number.
//
//     draw::text(x, y, text::extra_misc[config_language][text::notice::game_over]);
//
// Each language has a folder with a file for each table. A new text has its name in the table's header and a line in
// the same place of every language.
namespace text {

template <std::size_t COUNT>
using TextRow = std::array<std::string_view, COUNT>;

template <std::size_t COUNT>
using TextTable = std::array<std::span<const std::string_view, COUNT>, language::count>;

struct NumberedText {
  std::size_t id;
  std::string_view text;
};

// One language's row. A text that is missing, doubled or out of order stops the build, since its players would read
// another line in its place. Ids below FIRST stay empty.
template <std::size_t FIRST = 0, std::size_t COUNT>
consteval TextRow<FIRST + COUNT> texts(const NumberedText (&lines)[COUNT]) {
  TextRow<FIRST + COUNT> row;
  for (std::size_t i = 0; i < COUNT; ++i) {
    if (lines[i].id != FIRST + i) throw "a text is missing, or out of order";
    row[lines[i].id] = lines[i].text;
  }
  return row;
}

}  // namespace text
