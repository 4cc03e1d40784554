#pragma once

#include <span>
#include <string>

// Friends of the studio who are no longer with us. The memorial shows each on their two days.
struct Remembered {
  struct Name {
    const char* given;
    const char* family;
    const char* patronymic = "";
  };
  struct Date {
    int day, month, year;
  };
  Name latin, polish, russian, belarusian, ukrainian;
  Date born, died;

  std::string text(int language) const;
};

std::span<const Remembered> all_remembered();  // in the order of their photographs
