#include "console/known_names.h"

#include <algorithm>

#include "console/globals_console.h"
#include "core/message_box.h"
#include "runtime/sprite_names.h"

namespace {

std::size_t place_in(const List& names, std::string_view name) {
  const auto has_that_name = [&](const Value& known) { return known.as_text() == name; };
  return static_cast<std::size_t>(std::ranges::find_if(names, has_that_name) - names.begin());
}

}  // namespace

const ObjectType* type_called(std::string_view name) {
  const auto& types = ObjectType::all();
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
