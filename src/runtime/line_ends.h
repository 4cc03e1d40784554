#pragma once

#include <cstddef>
#include <string_view>

// Where a line of text may end, for whoever breaks lines: at blanks, but not before a mark that French sets apart from its
// word ("Où êtes-vous ?").

inline bool may_begin_line(char32_t character) {
  return character != '!' && character != '?' && character != ':' && character != ';';
}

// The next blank, or whatever else lies between words, at which a line may end; npos if there is none.
inline std::size_t next_line_end(std::string_view text, std::size_t from = 0, std::string_view blank = " ") {
  std::size_t end = text.find(blank, from);
  while (end != text.npos && end + blank.size() < text.size() && !may_begin_line(text[end + blank.size()]))
    end = text.find(blank, end + blank.size());
  return end;
}
