#include "save/room_plan.h"

#include <algorithm>
#include <bit>
#include <unordered_map>

#include "runtime/declared_variables.h"
#include "runtime/variables.h"
#include "save/saved_value.h"

namespace {

std::vector<Planned> plan;
std::vector<std::pair<std::int64_t, std::size_t>> by_thing;  // whose ids grow
std::unordered_map<std::uint64_t, std::size_t> by_number;

// Short, since files hold thousands of them.
std::uint64_t number_of(const ObjectType& type, double x, double y) {
  constexpr std::uint64_t spread = 0x9e3779b97f4a7c15;
  std::uint64_t number = type.number();
  for (const double part : {x, y}) number = (number ^ (number >> 29) ^ std::bit_cast<std::uint64_t>(part + 0.0)) * spread;
  return number >> 32;
}

bool same(const Value& a, const Value& b);
bool same_members(const Record& a, const Record& b) {
  return std::ranges::equal(a, b, [](const Record::Member& one, const Record::Member& other) {
    return one.first == other.first && same(one.second, other.second);
  });
}
bool same(const Value& a, const Value& b) {
  if (a.kind() != b.kind()) return false;
  if (a.as_list()) return std::ranges::equal(*a.as_list(), *b.as_list(), same);
  return a.as_record() ? same_members(*a.as_record(), *b.as_record()) : a == b;
}

// Pictures and sounds that were read from a file have no name; whoever shows them reads them again.
bool can_be_named(const Value& value) { return !value.is(Value::Kind::asset) || !value.asset() || !value.asset().name().empty(); }

Planned planned(const Instance& thing) {
  const ObjectType& type = thing.object_type();
  const SavedType& saved = SavedType::of(type);
  Planned one{thing, &type, thing.x, thing.y, thing.image_xscale, thing.image_yscale, 0, {}, {}, {}};
  for (const std::size_t look : saved.looks) one.looks[look] = all_looks[look].read(thing);
  one.variables.reserve(saved.variables.size());
  for (const DeclaredVariable* variable : saved.variables)
    one.variables.push_back(variables::own_copy(variables::read(thing, *variable)));
  for (const auto& [name, value] : variables::undeclared(thing)) one.own[name] = variables::own_copy(value);
  return one;
}

}  // namespace

namespace room_plan {

void note(const std::vector<const Instance*>& things) {
  plan.clear();
  by_thing.clear();
  plan.reserve(things.size());
  by_number.clear();
  by_number.reserve(things.size());
  for (const Instance* thing : things) {
    Planned& one = plan.emplace_back(planned(*thing));
    std::uint64_t number = number_of(*one.type, one.x, one.y);
    while (!by_number.emplace(number, plan.size() - 1).second) ++number;  // several stand there
    one.number = number;
    by_thing.emplace_back(thing->id(), plan.size() - 1);
  }
}

const std::vector<Planned>& all() { return plan; }

const Planned* of(const Instance& thing) {
  const auto found = std::ranges::lower_bound(by_thing, thing.id(), {}, &std::pair<std::int64_t, std::size_t>::first);
  if (found == by_thing.end() || found->first != thing.id()) return nullptr;
  const Planned& planned = plan[found->second];
  return planned.type == &thing.object_type() ? &planned : nullptr;
}

const Planned* numbered(const Value& number) {
  const double told = number.number();
  const auto found = told > 0 && told < 0x1p53 ? by_number.find(static_cast<std::uint64_t>(told)) : by_number.end();
  return found == by_number.end() ? nullptr : &plan[found->second];
}

void hand_on(const Planned& planned, Instance& successor) {
  const SavedType& saved = SavedType::of(*planned.type);
  for (const std::size_t look : saved.looks) all_looks[look].write(successor, planned.looks[look]);
  for (std::size_t i = 0; i < saved.variables.size(); ++i)
    if (!same(variables::read(successor, *saved.variables[i]), planned.variables[i]))
      variables::write(successor, *saved.variables[i], variables::own_copy(planned.variables[i]));
  for (const auto& [name, value] : planned.own) successor.set(name, variables::own_copy(value));
  by_thing.emplace_back(successor.id(), &planned - plan.data());
}

Record changes(const Instance& thing, const Planned* planned) {
  const SavedType& saved = SavedType::of(thing.object_type());
  Record changes;
  const auto tell = [&](std::string_view name, const Value& value) {
    if (can_be_named(value)) changes[name] = saved_value(value);
  };
  for (const std::size_t look : saved.looks)
    if (!planned || planned->looks[look] != all_looks[look].read(thing))
      tell(all_looks[look].name, thing.get(all_looks[look].name));
  for (std::size_t i = 0; i < saved.variables.size(); ++i) {
    const DeclaredVariable& variable = *saved.variables[i];
    if (const Value value = variables::read(thing, variable); !planned || !same(planned->variables[i], value)) tell(variable.name, value);
  }
  for (const auto& [name, value] : variables::undeclared(thing))
    if (!planned || !same(planned->own.get(name), value)) tell(name, value);
  return changes;
}

void apply(Instance& thing, const Record& changes) {
  for (const auto& [name, value] : changes)
    if (value.defined()) thing.set(name, value);
}

}  // namespace room_plan
