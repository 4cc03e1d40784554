#include "console/known_names.h"

#include <algorithm>

#include "console/globals_console.h"
#include "core/lower_case.h"
#include "core/message_box.h"
#include "runtime/asset_names.h"
#include "runtime/files.h"
#include "runtime/instance.h"

namespace {

std::size_t place_in(const List& names, std::string_view name) {
  const auto has_that_name = [&](const Value& known) { return known.as_text() == name; };
  return static_cast<std::size_t>(std::ranges::find_if(names, has_that_name) - names.begin());
}

}  // namespace

// Without the one from which all derive: who destroys all of its kind has no game left.
std::vector<const ObjectType*> game_types() {
  std::vector<const ObjectType*> types = ObjectType::all();
  std::erase(types, &Instance::type());
  return types;
}

const ObjectType* type_called(std::string_view name) {
  const std::vector<const ObjectType*> types = game_types();
  const std::size_t place = place_in(*global::objects_lowercase_names, name);
  return place < types.size() ? types[place] : nullptr;
}

Sprite sprite_called(std::string_view name) {
  const std::vector<std::string> names = sprites::names();
  const std::size_t place = place_in(*global::sprites_lowercase_names, name);
  return place < names.size() ? Sprite::named(names[place]) : Sprite();
}

void show_no_such_type(std::string_view name) {
  show_message_smart("Command failed. There is no object with name \"" + std::string(name) +
                     "\" Please use \"object list\" command to get a full list of game objects in the current game "
                     "version.");
}

std::string as_spelled_in(const std::vector<std::string>& names, const std::string& name) {
  const auto known = std::ranges::find(names, name, [](const std::string& one) { return lower_case(one); });
  return known != names.end() ? *known : name;
}

std::string path_called(const std::string& path) {
  if (files::exists(path)) return path;
  const std::string folder = path.substr(0, path.rfind('/') + 1);
  return folder + as_spelled_in(files::list(folder), path.substr(folder.size()));
}
