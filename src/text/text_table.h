#pragma once

#include <array>
#include <cstddef>
#include <span>
#include <string_view>

// The game's texts stand in tables: first the language, then the text's id.
//
//     draw_text(x, y, text::extra_misc[config_language][8]);   // "Game Over."
//
// Each language has a folder with one file a table, in which a text stands on one line with its id.
// Maps and saves name texts by these ids, so an id keeps its meaning for ever.
namespace text {

// The order of the language preference: English, Russian, French, Belarusian, Polish, Ukrainian,
// German, Hungarian, Czech, Spanish, Norwegian.
inline constexpr std::size_t LANGUAGE_COUNT = 11;

template <std::size_t COUNT>
using TextRow = std::array<std::string_view, COUNT>;

template <std::size_t COUNT>
using TextTable = std::array<std::span<const std::string_view, COUNT>, LANGUAGE_COUNT>;

struct NumberedText {
  std::size_t id;
  std::string_view text;
};

// One language's row. A text that is missing, doubled or out of order stops the build, since its
// players would read another line in its place. Ids below FIRST stay empty.
template <std::size_t FIRST = 0, std::size_t COUNT>
consteval TextRow<FIRST + COUNT> texts(const NumberedText (&lines)[COUNT]) {
  TextRow<FIRST + COUNT> row;
  for (std::size_t i = 0; i < COUNT; ++i) {
    if (lines[i].id != FIRST + i) throw "the ids of a language's texts must follow one another";
    row[lines[i].id] = lines[i].text;
  }
  return row;
}

}  // namespace text
