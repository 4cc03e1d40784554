#include <charconv>
#include <limits>
#include <vector>

#include "core/cursor_name.h"
#include "core/preferences.h"
#include "level/controller_object.h"
#include "player/cursor_object.h"
#include "runtime/collision.h"

// The cursor collects the names of all that it touches; the level shows the frontmost.

namespace {

// "#12" names an entry of the table. Numbers beyond counting are beyond the table, too, and "#" alone names nothing.
int number_of(std::string text) {
  std::erase_if(text, [](char c) { return c < '0' || c > '9'; });
  if (text.empty()) return -1;
  int number = std::numeric_limits<int>::max();
  std::from_chars(text.data(), text.data() + text.size(), number);
  return number;
}

}  // namespace

void CursorObject::end_step() {
  if (!global::config_inspector) return;
  std::vector<Instance*> touched;
  collision::all_at(*this, x, y, Instance::type(), touched);
  for (const Instance* thing : touched)
    if (const int name = cursor_name_of(*thing); name != nameless) inspector_set(*thing, name);
}

void CursorObject::inspector_set(const Instance& thing, int id) {
  ControllerObject* level = first<ControllerObject>();
  if (!level) return;
  if (const std::string own = thing.get("e_inspector").text(); own.starts_with('#')) {
    id = number_of(own);
  } else if (!own.empty()) {
    constexpr int own_name = 159;
    id = own_name;
    level->exp_objects.write(id, own);
  }
  level->hud.inspector_array.emplace_back(thing.depth, level->exp_objects.name(id));
}
