#include "ui/fitted_text.h"

#include <algorithm>

#include "runtime/characters.h"
#include "runtime/draw.h"
#include "runtime/line_ends.h"

namespace {

// The length of the longest beginning that isn't wider.
std::size_t fitting_length(std::string_view text, double width) {
  std::size_t end = 0;
  for (std::size_t next = 0; next < text.size(); end = next) {
    next_character(text, next);
    width -= draw::text_width(text.substr(end, next - end));
    if (width < 0) break;
  }
  return end;
}

std::size_t first_character(std::string_view text) {
  std::size_t end = 0;
  if (!text.empty()) next_character(text, end);
  return end;
}

struct Word {
  std::string text;
  double width;
  bool filtered;
};

Word measured(std::string text, std::span<const std::string_view> filters) {
  std::string shown = text;
  bool filtered = false;
  for (const std::string_view filter : filters) {
    if (filter.empty() || text.find(filter) == text.npos) continue;
    filtered = true;
    if (const std::size_t at = shown.find(filter); at != shown.npos) shown.erase(at, filter.size());
  }
  return {std::move(text), draw::text_width(shown), filtered};
}

}  // namespace

std::string shorten_string_by_pixel_length(std::string_view text, double width, std::string_view suffix) {
  if (fitting_length(text, width) == text.size()) return std::string(text);
  return std::string(text.substr(0, fitting_length(text, width - draw::text_width(suffix)))) + std::string(suffix);
}

Position draw_text_ext_filtered(double x, double y, std::string_view text, const FilteredText& how) {
  const double blank = draw::text_width(" ");
  std::string line;
  double line_width = 0;
  Position caret{x, y};
  const auto finish_line = [&] {
    draw::text(x, y, line);
    caret = {x + line_width - blank, y};
    y += how.line_height;
    line.clear();
    line_width = 0;
  };
  for (bool more = true; more;) {
    const std::size_t word_end = std::min(next_line_end(text), text.size());
    const std::string_view typed = text.substr(0, word_end);
    const std::size_t kept = std::max(fitting_length(typed, how.width), first_character(typed));
    const bool cut = kept < typed.size();
    more = cut || word_end < text.size();
    const Word word = measured(std::string(typed.substr(0, kept)) + (cut && how.hyphenate ? "-" : ""), how.filters);
    text.remove_prefix(cut ? kept : std::min(word_end + 1, text.size()));
    if (!line.empty() && line_width + word.width + blank > how.width) finish_line();
    line += word.text + " ";
    line_width += word.width + blank;
    if (word.filtered) finish_line();
  }
  if (!line.empty()) finish_line();
  return caret;
}
