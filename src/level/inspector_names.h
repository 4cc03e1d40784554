#pragma once

#include <map>
#include <string>
#include <utility>

// What a level calls the things under the cursor: the table's names in the player's language, and what things call
// themselves.
class InspectorNames {
 public:
  std::string name(int id);  // a name that the table lacks is reported once in a level and language
  void write(int id, std::string text);

 private:
  std::map<std::pair<int, int>, std::string> written_;  // by language and id, before the table
};
