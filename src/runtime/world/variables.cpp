#include "runtime/variables.h"

#include <algorithm>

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

// The innermost list or record that a write changes. Null for a plain variable.
const void* container_of(const Holder& holder, std::string_view name, int index1, int index2) {
  const Value held = holder.get(name);
  const List* list = index1 < 0 ? nullptr : held.as_list();
  if (!list) return holder.record();
  const auto place = static_cast<std::size_t>(index1);
  const List* inner = index2 < 0 || place >= list->size() ? nullptr : (*list)[place].as_list();
  return inner ? inner : list;
}

// Whoever shows, copies or saves a value goes through all that it holds. A map can make that endless: by a list that
// holds itself, by lists that each hold the last one twice, or by ever more that lie within one another.
class EndlessWalk {
 public:
  explicit EndlessWalk(const void* container) : container_(container) {}
  bool operator()(const Value& value) {
    const List* list = value.as_list();
    const Record* record = value.as_record();
    if (!list && !record) return false;
    const void* const held = list ? static_cast<const void*>(list) : record;
    if (held == container_ || depth_ == deepest) return true;
    ++depth_;
    const auto is_endless = [this](const Value& element) { return ++values_ > most_values || (*this)(element); };
    const bool endless = list ? std::ranges::any_of(*list, is_endless)
                              : std::ranges::any_of(*record, is_endless, &Record::Member::second);
    --depth_;
    return endless;
  }

 private:
  static constexpr int deepest = 60, most_values = 1'000'000;
  const void* container_;
  int depth_ = 0, values_ = 0;
};

bool is_endless(const Value& value, const Holder& holder, std::string_view name, int index1, int index2) {
  const bool holds_others = value.as_list() || value.as_record(), goes_into_another = index1 >= 0 || holder.record();
  return holds_others && goes_into_another && EndlessWalk(container_of(holder, name, index1, index2))(value);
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
  if (is_endless(value, holder, path, index1, index2)) return Outcome::endless;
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
