#include "runtime/variables.h"

#include "runtime/globals.h"
#include "runtime/instance.h"

namespace variables {

Value Holder::get(std::string_view name) const {
  if (instance_) return instance_->get(name);
  if (record_) return record_->get(name);
  return ::globals::get(name);
}

void Holder::set(std::string_view name, const Value& value) const {
  if (instance_) return instance_->set(name, value);
  if (!record_) return ::globals::set(name, value);
  Value& member = (*record_)[name];
  if (!member.operation() || value.operation()) member = value;
}

bool Holder::has(std::string_view name) const {
  if (instance_) return instance_->has(name);
  if (record_) return record_->has(name);
  return ::globals::has(name);
}

bool Holder::writable(std::string_view name) const {
  if (instance_) return true;
  return record_ ? !record_->locked() : ::globals::traits(name).writable;
}

namespace {

// Follows the dotted path up to its last part. Records and instances can be entered; false for anything else. The parts
// of props are variables with a dot in their name.
bool enter(Holder& holder, std::string_view& path) {
  for (std::size_t dot; (dot = path.find('.')) != std::string_view::npos; path.remove_prefix(dot + 1)) {
    if (holder.has(path)) return true;
    const Value next = holder.get(path.substr(0, dot));
    if (Record* record = next.as_record())
      holder = Holder(*record);
    else if (Instance* instance = next.instance().instance())
      holder = Holder(*instance);
    else
      return false;
  }
  return true;
}

// The element, the list grown to hold it; gaps become 0.
Value& element(List& list, int index) {
  if (list.size() <= static_cast<std::size_t>(index)) list.resize(static_cast<std::size_t>(index) + 1, Value(0));
  return list[static_cast<std::size_t>(index)];
}

List& as_list_in_place(Value& value) {
  if (!value.as_list()) value = Value::list();
  return *value.as_list();
}

}  // namespace

Found read(Holder holder, std::string_view path, int index1, int index2) {
  if (!enter(holder, path) || !holder.has(path)) return {};
  Found found{holder.get(path), true};
  for (const int index : {index1, index2}) {
    if (index < 0) break;
    const List* list = found.value.as_list();
    if (!list || static_cast<std::size_t>(index) >= list->size()) return {};
    Value next = (*list)[static_cast<std::size_t>(index)];
    found.value = std::move(next);
  }
  return found;
}

Outcome write(Holder holder, std::string_view path, const Value& value, int index1, int index2) {
  if (index1 > largest_index || index2 > largest_index) return Outcome::bad_index;
  if (!enter(holder, path)) return Outcome::no_middle;
  if (!holder.writable(path)) return Outcome::done;
  if (index1 < 0) {
    holder.set(path, value);
    return Outcome::done;
  }
  Value held = holder.get(path);
  const bool was_list = held.as_list() != nullptr;
  Value& first = element(as_list_in_place(held), index1);
  if (index2 < 0)
    first = value;
  else
    element(as_list_in_place(first), index2) = value;
  if (!was_list) holder.set(path, held);
  return Outcome::done;
}

}  // namespace variables
