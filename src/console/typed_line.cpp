#include "console/typed_line.h"

#include <algorithm>

#include "runtime/characters.h"
#include "runtime/line_ends.h"
#include "text/printable_symbols.h"

TypedLine::TypedLine(std::string_view text, int caret)
    : characters_(characters_of(text)),
      caret_(std::min(static_cast<std::size_t>(std::max(caret, 0)), characters_.size())) {}

std::string TypedLine::text() const { return text_of(characters_); }
std::string TypedLine::before_caret() const { return text_of(characters_.substr(0, caret_)); }

void TypedLine::insert(std::string_view text) {
  const std::u32string added = characters_of(text);
  characters_.insert(caret_, added);
  caret_ += added.size();
}

void TypedLine::erase_before(bool whole_word) {
  const std::size_t end = caret_;
  move_left(whole_word);
  characters_.erase(caret_, end - caret_);
}

void TypedLine::erase_behind(bool whole_word) {
  if (caret_ == characters_.size()) return;
  do characters_.erase(caret_, 1);
  while (whole_word && word_behind());
}

void TypedLine::move_left(bool whole_word) {
  if (caret_ == 0) return;
  do --caret_;
  while (whole_word && word_before());
}

void TypedLine::move_right(bool whole_word) {
  if (caret_ == characters_.size()) return;
  do ++caret_;
  while (whole_word && caret_ < characters_.size() && word_before());
}

std::string only_printable(std::string_view typed) {
  static const std::u32string printable = characters_of(text::PRINTABLE_SYMBOLS);
  std::u32string characters = characters_of(typed);
  std::erase_if(characters, [](char32_t character) { return printable.find(character) == std::u32string::npos; });
  return text_of(characters);
}

std::vector<std::string> wrapped(std::string_view line, double width,
                                 const std::function<double(std::string_view)>& width_of) {
  std::vector<std::string> rows(1);
  for (;;) {
    const std::size_t blank = next_line_end(line);
    const std::string word = std::string(line.substr(0, blank)) + ' ';
    if (width_of(rows.back() + word) < width)
      rows.back() += word;
    else
      rows.push_back(word);
    if (blank == std::string_view::npos) return rows;
    line.remove_prefix(blank + 1);
  }
}
