#include "newcore/assets/description.h"

#include "newcore/game_controller.h"
#include "newcore/nested_records.h"

Value Description::get(const Value& record, const std::string& place, std::string_view member) {
  Value value = struct_get_nested(record, member);
  if (!value.defined()) lacks(place + std::string(member));
  return value;
}

Value Description::optional(std::string_view member, const Value& otherwise) const {
  Value value = struct_get_nested(file_, member);
  return value.defined() ? value : otherwise;
}

void Description::lacks(const std::string& place) {
  if (missing_.empty()) missing_ = place;
}

bool Description::complete() const {
  if (!missing_.empty())
    new_core().asset_manager.json_manager.report_broken_file("WARNING! \"" + path_ + "\" lacks \"" + missing_ + "\".");
  return missing_.empty();
}
