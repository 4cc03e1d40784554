#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "runtime/value.h"

// Where a dialogue's pages or answers come from, as a map names it:
//
//   "[,]diag"  a text table of the game, or a global list of lists, by language and number
//   "[]mine"   a global list, by number
//   "intro"    a text file of the map, by line; one for each language
//   ""         nothing: the texts stand in the dialogue's own properties
class DialogueTexts {
 public:
  DialogueTexts(std::string_view source, const std::string& assets_folder);

  // The one of that number; without a source `own`, unless that is "". Nothing where there is none.
  std::optional<std::string> text(int number, const std::string& own) const;

 private:
  enum class Kind { none, table, list, file };
  Kind kind_ = Kind::none;
  std::string name_;  // of the table or the file
  Value list_;        // of the player's language
};
