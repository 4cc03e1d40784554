#pragma once

#include <optional>
#include <string_view>

// The number that the digits of a text spell, whatever stands between them: 12 for "a1b2"; nothing without a digit.
inline std::optional<double> number_of_digits(std::string_view text) {
  std::optional<double> number;
  for (const char letter : text)
    if (letter >= '0' && letter <= '9') number = number.value_or(0) * 10 + (letter - '0');
  return number;
}
