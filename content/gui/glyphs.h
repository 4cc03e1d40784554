#pragma once
#include <string_view>

// The letters of the three text fonts, drawn by hand as text. A line holds a letter and its rows from
// the top of the capitals down; "-" is an empty row. Letters with marks are put together in fonts.cpp.
extern const std::string_view nocthera_letters;  // capitals 7 rows high, small letters 5
extern const std::string_view mini_letters;      // capitals 5 rows high, small letters 4

// A plain terminal face, 12 rows high, for the classic font and the new core's general font: four
// digits of the code point, then two for each row. The public-domain font "fixed", six by twelve.
extern const std::string_view fixed_letters;
