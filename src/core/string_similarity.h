#pragma once

#include <string_view>

// How alike two texts are.

// The fewest letters to be added, taken out or changed that turn one into the other. Capitals differ.
int levenshtein_distance(std::string_view a, std::string_view b);

// For lists that are sorted by what the player searches: every shared piece of text counts, longer ones for far
// more. 0 when nothing is shared; capitals don't matter.
int ngram_simmilarity(std::string_view search, std::string_view element);
