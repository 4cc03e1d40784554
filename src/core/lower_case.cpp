#include "core/lower_case.h"

#include "runtime/characters.h"

namespace {

// Capitals either stand together, at a fixed distance from their small letters, or take turns with them.
struct Capitals {
  char32_t first, last;
  int distance;  // 0: every second one, from the first on, followed by its small letter
};
constexpr Capitals capitals[] = {
    {U'A', U'Z', 32},   {U'À', U'Ö', 32}, {U'Ø', U'Þ', 32}, {U'Ā', U'Ķ', 0},   {U'Ĺ', U'Ň', 0},   {U'Ŋ', U'Ŷ', 0},
    {U'Ÿ', U'Ÿ', -121}, {U'Ź', U'Ž', 0},  {U'Α', U'Ω', 32}, {U'Ѐ', U'Џ', 80}, {U'А', U'Я', 32}, {U'Ґ', U'Ҿ', 0},
    {U'Ӑ', U'Ӿ', 0},
};

}  // namespace

char32_t lower_case(char32_t letter) {
  for (const Capitals& range : capitals) {
    if (letter < range.first) break;
    if (letter > range.last) continue;
    if (range.distance != 0) return letter + range.distance;
    return (letter - range.first) % 2 == 0 ? letter + 1 : letter;
  }
  return letter;
}

std::string lower_case(std::string_view text) {
  std::string result;
  result.reserve(text.size());
  for (std::size_t at = 0; at < text.size();) append_character(result, lower_case(next_character(text, at)));
  return result;
}

char32_t upper_case(char32_t letter) {
  for (const Capitals& range : capitals) {
    const char32_t capital = letter - (range.distance != 0 ? range.distance : 1);
    if (capital >= range.first && capital <= range.last && lower_case(capital) == letter) return capital;
  }
  return letter;
}

bool is_letter(char32_t character) {
  return lower_case(character) != character || upper_case(character) != character || character == U'ß';
}
