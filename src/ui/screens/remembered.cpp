#include "ui/screens/remembered.h"

#include <cstdio>

#include "text/languages.h"

namespace {

constexpr Remembered friends[] = {
    {{"Maren", "Hollund"}, {"Maren", "Hollund"}, {"Марен", "Холлунд", "Олафовна"}, {"Марэн", "Холунд", "Олафаўна"},
     {"Марен", "Голлунд", "Олафівна"}, {3, 2, 1961}, {17, 9, 2014}},
    {{"Edvin", "Sarrow"}, {"Edwin", "Sarrow"}, {"Эдвин", "Сарроу", "Томасович"}, {"Эдвін", "Сароу", "Томасавіч"},
     {"Едвін", "Сарроу", "Томасович"}, {28, 5, 1974}, {6, 11, 2016}},
    {{"Lena", "Brask"}, {"Lena", "Brask"}, {"Лена", "Браск", "Мартиновна"}, {"Лена", "Браск", "Марцінаўна"},
     {"Лена", "Браск", "Мартинівна"}, {14, 7, 1988}, {22, 3, 2018}},
    {{"Piet", "Oldane"}, {"Piet", "Oldane"}, {"Пит", "Олдейн", "Янович"}, {"Піт", "Олдэйн", "Янавіч"},
     {"Піт", "Олдейн", "Янович"}, {9, 4, 1955}, {30, 8, 2019}},
};

std::string written(const Remembered::Date& date, int language) {
  const auto [day, month, year] = date;
  char text[32];
  switch (language) {
    case language::russian:
    case language::belarusian:
    case language::ukrainian:
    case language::german:
    case language::norwegian: std::snprintf(text, sizeof text, "%02d.%02d.%d", day, month, year); break;
    case language::polish: std::snprintf(text, sizeof text, "%d/%02d/%02d", year, month, day); break;
    case language::hungarian: std::snprintf(text, sizeof text, "%d.%02d.%02d", year, month, day); break;
    case language::czech: std::snprintf(text, sizeof text, "%d.%d.%d", day, month, year); break;
    default: std::snprintf(text, sizeof text, "%02d/%02d/%d", day, month, year);
  }
  return text;
}

}  // namespace

std::span<const Remembered> all_remembered() { return friends; }

std::string Remembered::text(int language) const {
  const std::string dates = "\n\n\n\n" + written(born, language) + "\n\n" + written(died, language);
  const auto with_patronymic = [&](const Name& name) {
    return std::string(name.family) + "\n\n" + name.given + "\n\n" + name.patronymic + dates;
  };
  const auto plain = [&](const Name& name) { return std::string(name.given) + "\n\n" + name.family + dates; };
  switch (language) {
    case language::russian: return with_patronymic(russian);
    case language::belarusian: return with_patronymic(belarusian);
    case language::ukrainian: return with_patronymic(ukrainian);
    case language::polish: return plain(polish);
    default: return plain(latin);
  }
}
