#include "core/cursor_name.h"

#include <unordered_map>

namespace {

auto& declared_names() {
  static std::unordered_map<const ObjectType*, int (*)(const Instance&)> names;
  return names;
}

}  // namespace

CursorNameDeclaration::CursorNameDeclaration(const ObjectType& type, int (*name)(const Instance&)) {
  declared_names()[&type] = name;
}

int cursor_name_of(const Instance& thing) {
  for (const ObjectType* type = &thing.object_type(); type; type = type->parent())
    if (const auto found = declared_names().find(type); found != declared_names().end()) return found->second(thing);
  return nameless;
}
