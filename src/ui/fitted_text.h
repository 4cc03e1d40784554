#pragma once

#include <span>
#include <string>
#include <string_view>

#include "core/position.h"

// Text that must keep to a width in the current font.

// The text itself, or as much of its beginning as fits together with the suffix.
std::string shorten_string_by_pixel_length(std::string_view text, double width, std::string_view suffix);

struct FilteredText {
  double line_height, width;
  std::span<const std::string_view> filters = {};  // take no room; a word that holds one ends its line
  bool hyphenate = false;                          // where a word is too long for a line
};
// For texts that are being typed: answers where the caret belongs, just behind the last letter.
Position draw_text_ext_filtered(double x, double y, std::string_view text, const FilteredText& how);
