#pragma once

#include <iterator>
#include <string_view>

#include "runtime/asset.h"

// The languages. Preferences and maps know them by their numbers, so a new one goes to the end of all three lists.
namespace language {
enum : int {
  english, russian, french, belarusian, polish, ukrainian, german, hungarian, czech, spanish, norwegian,
  count
};
}

// What each language calls a table of its texts: EVERY_LANGUAGE(thoughts) is "thoughts_en, thoughts_ru" and so on.
#define EVERY_LANGUAGE(table)                                                                                    \
  table##_en, table##_ru, table##_fr, table##_by, table##_pl, table##_ua, table##_de, table##_hu, table##_cz, \
      table##_es, table##_no

namespace text {

struct Language {
  std::string_view name;     // as the distribution service has it
  std::string_view locales;  // the codes that systems have for it
  const char* suffix;        // of its text files
  Sprite flag;
};

inline constexpr Language languages[] = {
    {"english", "en", "_en", "spr_flagUK"},
    {"russian", "ru", "_ru", "spr_flagRU"},
    {"french", "fr", "_fr", "spr_flagFR"},
    {"belarusian", "be", "_by", "spr_flagBY"},
    {"polish", "pl", "_pl", "spr_flagPL"},
    {"ukrainian", "uk", "_ua", "spr_flagUA"},
    {"german", "de", "_de", "spr_flagDE"},
    {"hungarian", "hu", "_hu", "spr_flagHG"},
    {"czech", "cs", "_cz", "spr_flagCZ"},
    {"spanish", "es", "_es", "spr_flagES"},
    {"norwegian", "nb nn no", "_no", "spr_flagNO"},
};
static_assert(std::size(languages) == language::count);

}  // namespace text
