#include "entities/core/variable_access.h"

#include "core/message_box.h"

namespace {

// Whether every part of the path but the last leads on.
bool can_enter(const EntityObject& by, const variables::Holder& holder, const std::string& path,
               std::string_view doing) {
  if (path.find('.') == std::string::npos || variables::read(holder, path).exists) return true;
  std::size_t begins = 0;
  for (std::size_t dot; (dot = path.find('.', begins)) != std::string::npos; begins = dot + 1) {
    const Value part = variables::read(holder, std::string_view(path).substr(0, dot)).value;
    if (part.as_record() || part.instance()) continue;
    report_recoverable_fault("ERROR! " + std::string(doing) + " terget '" + path.substr(begins, dot - begins) +
                             "' not found ! In " + by.object_type().name() + " on position x: " + text_of(by.x) +
                             "; y: " + text_of(by.y));
    return false;
  }
  return true;
}

std::string last_part(const std::string& path) { return path.substr(path.rfind('.') + 1); }

}  // namespace

void write_variable(const EntityObject& by, const variables::Holder& holder, const std::string& path,
                    const ListPlace& place, const Value& value) {
  if (!can_enter(by, holder, path, "Programmation")) return;
  if (place.whole() || variables::read(holder, path).value.as_list()) {
    using enum variables::Outcome;
    const variables::Outcome outcome = variables::write(holder, path, value, place.first, place.second);
    if (outcome == done) return;
    if (outcome == endless)
      return report_recoverable_fault("WARNING! '" + last_part(path) + "' can't hold itself, nor lists without end.");
  }
  report_recoverable_fault("WARNING! '" + last_part(path) +
                           "' _parameter is not an _arrayay! For integer or string variables, make sure both "
                           "e_array_1st_dim and e_array_2nd_dim are set to -1 or lower.");
}

bool read_variable(const EntityObject& by, const variables::Holder& holder, const std::string& path,
                   const ListPlace& place, Value& value) {
  if (path.empty() || !can_enter(by, holder, path, "Grabbing")) return false;
  const variables::Found variable = variables::read(holder, path);
  if (!variable.exists) return false;
  if (place.whole()) {
    value = variable.value;
    return true;
  }
  if (!variable.value.as_list())
    report_recoverable_fault("WARNING! '" + last_part(path) +
                             "' _parameter is not an array! For integer or string variables, make sure both "
                             "e_array_1st_dim/e_array_grab_1st_dim and e_array_2nd_dim/e_array_grab_2nd_dim are set "
                             "to -1 or lower.");
  const variables::Found element = variables::read(holder, path, place.first, place.second);
  value = element.exists ? element.value : Value(-4);
  return true;
}
