/*
 * Turns typed text into pieces, values or elements of an array. Input that fits no special form
 * isn't an error: it stays text, or gives an undefined value where an array element was asked for.
 */
#include "core/text_values.h"

#include <algorithm>

#include "core/lower_case.h"
#include "runtime/dialog.h"

std::vector<std::string> string_split_ext_with_escaped_symbols(std::string_view text,
                                                               const std::vector<std::string>& delimiters,
                                                               bool remove_empty, double max_splits) {
  const auto delimiter_at = [&](std::size_t at) -> std::string_view {
    // The first delimiter in the list that fits wins, so a longer one must stand before a shorter
    // one that it begins with. Empty ones are skipped, as they would fit everywhere and end the
    // search.
    for (const std::string& delimiter : delimiters)
      if (!delimiter.empty() && text.substr(std::min(at, text.size())).starts_with(delimiter)) return delimiter;
    return {};
  };
  // Starting with one piece makes n splits give n + 1 pieces, and an empty text one empty piece.
  std::vector<std::string> pieces(1);
  double splits = 0;
  for (std::size_t at = 0; at < text.size();) {
    // A backslash is dropped only in front of a delimiter; elsewhere it is an ordinary letter.
    // This still holds once the splits are used up.
    const std::string_view escaped = text[at] == '\\' ? delimiter_at(at + 1) : std::string_view();
    const std::string_view delimiter = escaped.empty() && splits < max_splits ? delimiter_at(at) : std::string_view();
    if (!escaped.empty()) {
      pieces.back() += escaped;
      at += 1 + escaped.size();
    } else if (!delimiter.empty()) {
      pieces.emplace_back();
      at += delimiter.size();
      ++splits;
    } else {
      pieces.back() += text[at++];
    }
  }
  // Removed only after the cutting, so empty pieces have used up splits as well.
  if (remove_empty) std::erase(pieces, "");
  return pieces;
}

Value parse_user_input_string(std::string_view text) {
  // The size check keeps a lone quote from serving as both the opening and the closing one.
  if (text.size() > 1 && text.front() == '"' && text.back() == '"') return text.substr(1, text.size() - 2);
  const std::string word = lower_case(text);
  if (word == "true" || word == "false") return word == "true";
  double number;
  if (spells_number(text, number)) return number;
  return text;
}

Value array_get_from_string(const variables::Holder& record, std::string_view reference) {
  const std::size_t open = std::min(reference.find('['), reference.size());
  const Value holder = record.get(reference.substr(0, open));
  const List* array = holder.as_list();
  double index;
  // "name[3]" leaves "3]" here, and the number is read up to the bracket. Without a closing
  // bracket the whole rest is read.
  const std::string_view rest = reference.substr(std::min(open + 1, reference.size()));
  if (!array || !spells_number(rest.substr(0, rest.find(']')), index)) return {};
  // An empty array is handled apart because size() - 1 would wrap around to a huge number.
  const double largest = array->empty() ? 0 : static_cast<double>(array->size() - 1);
  if (index < 0 || index > largest) {
    debug::log("WARNING! Specified index is out of bounds! Current value is " + text_of(index) +
               ", min value is 0, max value is " + text_of(largest) + ". Clamped.");
    index = std::clamp(index, 0.0, largest);
  }
  if (array->empty()) return {};
  // A fraction is cut off: index 1.7 means element 1.
  return (*array)[static_cast<std::size_t>(index)];
}
