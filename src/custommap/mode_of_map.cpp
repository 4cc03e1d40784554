#include "custommap/mode_of_map.h"

#include <algorithm>

#include "level/globals_gamemode.h"
#include "runtime/json.h"

namespace {

constexpr const char *in_arcade = "f_gamemode_arcade", *in_story = "f_gamemode_story";
const char* this_mode() { return global::gamemode_arcade ? in_arcade : in_story; }

// A container holds whatever its map's maker wrote: "" for what is no property.
const std::string& name_of(const Value& property) {
  static const Record nothing;
  const Record* record = property.as_record();
  return (record ? *record : nothing).get("name").as_text();
}

List* list_in(Value& record, std::string_view name) {
  Value* member = record.as_record() ? record.as_record()->find(name) : nullptr;
  return member ? member->as_list() : nullptr;
}

bool belongs_elsewhere(Value& object) {
  const List* properties = list_in(object, "properties");
  return properties && std::ranges::any_of(*properties, [](const Value& property) {
    return name_of(property) == this_mode() && !property.as_record()->get("value").truth();
  });
}

// A container holds its things as a map of their own.
std::string without_modes(const std::string& container) {
  json::Result parsed = json::parse(container);
  List* layers = parsed ? list_in(parsed.value, "layers") : nullptr;
  if (!layers) return container;
  for (Value& layer : *layers) {
    List* objects = list_in(layer, "objects");
    if (!objects) continue;
    std::erase_if(*objects, belongs_elsewhere);
    for (Value& object : *objects)
      if (List* properties = list_in(object, "properties")) forget_modes(*properties);
  }
  return json::write(parsed.value);
}

}  // namespace

bool exists_in_this_mode(const Instance& thing) { return !thing.has(this_mode()) || thing.get(this_mode()).truth(); }

void forget_modes(List& properties) {
  std::erase_if(properties, [](const Value& property) {
    return name_of(property) == in_arcade || name_of(property) == in_story;
  });
  for (Value& property : properties)
    if (name_of(property) == "e_pref_internal_storage") {
      Value& container = (*property.as_record())["value"];
      if (!container.as_text().empty()) container = without_modes(container.as_text());
    }
}
