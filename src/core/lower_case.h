#pragma once

#include <string>
#include <string_view>

// For the letters of all languages of the game, whatever the system's language.
char32_t lower_case(char32_t letter);
std::string lower_case(std::string_view text);
char32_t upper_case(char32_t letter);
bool is_letter(char32_t character);
