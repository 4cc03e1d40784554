#include "core/late_variables.h"

#include <cctype>
#include <set>
#include <string>
#include <utility>

namespace late_variables {
namespace {

std::set<std::pair<const ObjectType*, std::string>>& declared() {
  static std::set<std::pair<const ObjectType*, std::string>> names;
  return names;
}

std::string without_digits(std::string_view name) {
  std::string letters(name);
  std::erase_if(letters, [](unsigned char letter) { return std::isdigit(letter); });
  return letters;
}

}  // namespace

Declared::Declared(const ObjectType& type, std::initializer_list<std::string_view> names) {
  for (const std::string_view name : names) declared().emplace(&type, without_digits(name));
}

bool may_lack(const ObjectType& type, std::string_view name) {
  return declared().contains({&type, without_digits(name)});
}

}  // namespace late_variables
