#include "core/string_similarity.h"

#include <algorithm>
#include <numeric>
#include <string>
#include <vector>

#include "core/lower_case.h"
#include "runtime/characters.h"

namespace {

int occurrences(std::u32string_view piece, std::u32string_view text) {
  int count = 0;
  for (std::size_t at = text.find(piece); at != text.npos; at = text.find(piece, at + 1)) ++count;
  return count;
}

}  // namespace

int levenshtein_distance(std::string_view a, std::string_view b) {
  const std::u32string from = characters_of(a), to = characters_of(b);
  std::vector<int> row(to.size() + 1);  // what it takes from the letters so far to each beginning of the other text
  std::iota(row.begin(), row.end(), 0);
  for (std::size_t i = 0; i < from.size(); ++i) {
    int diagonal = row[0]++;
    for (std::size_t j = 0; j < to.size(); ++j) {
      const int changed = diagonal + (from[i] != to[j]);
      diagonal = row[j + 1];
      row[j + 1] = std::min({changed, diagonal + 1, row[j] + 1});
    }
  }
  return row.back();
}

int ngram_simmilarity(std::string_view search, std::string_view element) {
  const std::u32string wanted = characters_of(lower_case(search)), text = characters_of(lower_case(element));
  int score = 0;
  for (std::size_t length = 1; length <= wanted.size(); ++length) {
    const int worth = 100 * static_cast<int>(length - 1) + 1;
    for (std::size_t at = 0; at + length <= wanted.size(); ++at) {
      const std::u32string_view piece = std::u32string_view(wanted).substr(at, length);
      if (const int found = occurrences(piece, text)) score += std::min(found, occurrences(piece, wanted)) * worth;
    }
  }
  return score;
}
