#include "core/build_date.h"

#include <cstdio>
#include <string_view>

std::string build_date() {
  constexpr std::string_view months = "JanFebMarAprMayJunJulAugSepOctNovDec", built = __DATE__, time = __TIME__;
  const int month = static_cast<int>(months.find(built.substr(0, 3))) / 3 + 1;
  const std::string year(built.substr(7)), day(built.substr(4, 2));
  char text[32];
  std::snprintf(text, sizeof text, "%s-%02d-%02d ", year.c_str(), month, std::stoi(day));
  return text + std::string(time.substr(0, 5));
}
