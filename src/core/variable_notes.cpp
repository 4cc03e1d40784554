/*
 * Keeps, for each kind of note, a table from object types to variable names. Declared objects fill
 * it, and is_noted() searches it from the given type up through its parents.
 */
#include "core/variable_notes.h"

#include <algorithm>
#include <array>
#include <ranges>
#include <unordered_map>
#include <vector>

#include "runtime/object_type.h"

namespace variable_notes {
namespace {

using Names = std::unordered_map<const ObjectType*, std::vector<std::string_view>>;
Names& names_noted(Note note) {
  // Created on first use, so it is ready for Declared objects that are constructed during static
  // initialization, whatever the order of the source files.
  static std::array<Names, count> names;
  return names[note];
}

bool same_but_for_number(std::string_view a, std::string_view b) {
  // Digits are skipped wherever they stand: "item1_x" matches "item22_x" and also "item_x".
  constexpr auto letters = std::views::filter([](char c) { return c < '0' || c > '9'; });
  return std::ranges::equal(a | letters, b | letters);
}

}  // namespace

Declared::Declared(Note note, const ObjectType& type, std::initializer_list<const char*> names) {
  names_noted(note)[&type].assign(names.begin(), names.end());
}

bool is_noted(Note note, const ObjectType& type, std::string_view variable) {
  const Names& noted = names_noted(note);
  for (const ObjectType* one = &type; one; one = one->parent())
    if (const auto found = noted.find(one); found != noted.end())
      for (const std::string_view name : found->second)
        if (same_but_for_number(name, variable)) return true;
  return false;
}

}  // namespace variable_notes
