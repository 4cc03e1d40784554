#include "core/saves_keep.h"

#include <unordered_map>

namespace {

using Names = std::unordered_map<const ObjectType*, std::vector<std::string>>;
Names& own_names() {
  static Names names;
  return names;
}

}  // namespace

SavesKeepDeclaration::SavesKeepDeclaration(const ObjectType& type, std::initializer_list<const char*> variables) {
  own_names()[&type].assign(variables.begin(), variables.end());
}

const std::vector<std::string>& kept_in_saves(const ObjectType& type) {
  static Names names;
  const auto [found, is_new] = names.try_emplace(&type);
  if (is_new)
    for (const ObjectType* one = &type; one; one = one->parent())
      if (const auto own = own_names().find(one); own != own_names().end())
        found->second.insert(found->second.end(), own->second.begin(), own->second.end());
  return found->second;
}
