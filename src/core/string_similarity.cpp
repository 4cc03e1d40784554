#include "core/string_similarity.h"

#include <algorithm>
#include <numeric>
#include <string>
#include <vector>

#include "core/lower_case.h"
#include "runtime/characters.h"

namespace {

// How often each piece of one text stands in another: by the place where it begins, and then by its length.
std::vector<int> count_pieces(std::u32string_view whole, std::u32string_view text) {
  std::vector<int> counts(whole.size() * whole.size());
  std::vector<std::size_t> alike(text.size() + 1);  // letters from each place of the text on
  for (std::size_t at = whole.size(); at-- > 0;)
    for (std::size_t place = 0; place < text.size(); ++place) {
      alike[place] = whole[at] == text[place] ? alike[place + 1] + 1 : 0;
      for (std::size_t letter = 0; letter < alike[place]; ++letter) ++counts[at * whole.size() + letter];
    }
  return counts;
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
  const std::vector<int> found = count_pieces(wanted, text), asked = count_pieces(wanted, wanted);
  int score = 0;
  for (std::size_t piece = 0; piece < found.size(); ++piece) {
    const int worth = 100 * static_cast<int>(piece % wanted.size()) + 1;
    score += std::min(found[piece], asked[piece]) * worth;
  }
  return score;
}
