/*
 * Walks a dotted path through records one name at a time; reading stops at the first missing part,
 * while writing creates it.
 */
#include "newcore/nested_records.h"

namespace {

// Cuts the first name off.
std::string_view next_name(std::string_view& path) {
  // "config.height" yields "config" and leaves "height"; that in turn yields itself and leaves
  // nothing.
  const std::size_t end = path.find('.');
  const std::string_view name = path.substr(0, end);
  path.remove_prefix(end == std::string_view::npos ? path.size() : end + 1);
  return name;
}

}  // namespace

Value struct_get_nested(const Value& record, std::string_view path) {
  if (path.empty()) return {};
  const Value* found = &record;
  for (bool is_last = false; !is_last;) {
    // Must be asked before next_name shortens the path, or the last of several names would be
    // skipped.
    is_last = path.find('.') == std::string_view::npos;
    const Record* holder = found->as_record();
    found = holder ? holder->find(next_name(path)) : nullptr;
    if (!found) return {};
  }
  return *found;
}

void struct_set_nested(const Value& record, std::string_view path, const Value& value) {
  Record* holder = record.as_record();
  if (!holder) return;
  while (path.find('.') != std::string_view::npos) {
    Value& member = (*holder)[next_name(path)];
    // A plain value here is lost, since only a record can hold the next name.
    if (!member.as_record()) member = Value::record();
    holder = member.as_record();
  }
  (*holder)[path] = value;
}

Value struct_to_array(const Value& value) {
  if (value.as_list()) return value;
  List values;
  if (const Record* record = value.as_record())
    for (const auto& [name, member] : *record) values.push_back(member);
  return Value::list(std::move(values));
}
