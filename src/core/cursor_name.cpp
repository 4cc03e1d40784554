#include "core/cursor_name.h"

#include <string_view>
#include <unordered_map>

namespace {

auto& declared_names() {
  static std::unordered_map<const ObjectType*, int (*)(const Instance&)> names;
  return names;
}

// Types that are yet to be built.
constexpr struct {
  std::string_view type;
  int name;
} awaited[] = {
    {"obj_dismas", 25}, {"obj_gestas", 26}, {"obj_claudia", 27},
};

}  // namespace

CursorNameDeclaration::CursorNameDeclaration(const ObjectType& type, int (*name)(const Instance&)) {
  declared_names()[&type] = name;
}

int cursor_name_of(const Instance& thing) {
  for (const ObjectType* type = &thing.object_type(); type; type = type->parent()) {
    if (const auto found = declared_names().find(type); found != declared_names().end()) return found->second(thing);
    for (const auto& [awaited_type, name] : awaited)
      if (type->name() == awaited_type) return name;
  }
  return nameless;
}
