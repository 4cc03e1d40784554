#include "newcore/assets/description.h"

#include <set>

#include "core/message_box.h"
#include "newcore/nested_records.h"

static std::set<std::string> told_faults;

void report_broken_file(const std::string& fault) {
  if (told_faults.insert(fault).second) report_recoverable_fault(fault);
}

void forget_broken_files() { told_faults.clear(); }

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
    report_broken_file("WARNING! \"" + path_ + "\" lacks \"" + missing_ + "\".");
  return missing_.empty();
}
