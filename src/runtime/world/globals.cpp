#include "runtime/globals.h"

#include <map>
#include <utility>

#include "runtime/variables.h"
#include "runtime/world/written.h"

using variables::own_copy;

namespace {

struct Global {
  FieldKind kind;
  void* variable;
  GlobalTraits traits;
  Value start;
};

// Read-only, and made when somebody first asks for it.
struct Late {
  std::function<Value()> make;
  Value value;
};

struct Globals {
  std::map<std::string, Global, std::less<>> declared;
  std::map<std::string, Late, std::less<>> late;
  std::map<std::string, Value, std::less<>> added;  // by maps, scripts and the console
  WrittenValues written;
};

Globals& registry() {
  static Globals globals;
  return globals;
}

bool takes(const GlobalTraits& traits, const Value& value) {
  return traits.choices == 0 || (value.whole() >= 0 && value.whole() < traits.choices);
}

}  // namespace

// A list that is a start value must not be the one that the game writes into.
void GlobalDeclaration::declare(const char* name, FieldKind kind, void* variable, GlobalTraits traits) {
  registry().declared.emplace(name, Global{kind, variable, traits, own_copy(read_field(kind, variable))});
}

GlobalDeclaration::GlobalDeclaration(const char* name, std::function<Value()> make) {
  registry().late.emplace(name, Late{std::move(make), {}});
}

Value variables::own_copy(const Value& value) {
  if (const List* list = value.as_list()) {
    List copy;
    for (const Value& element : *list) copy.push_back(own_copy(element));
    return Value::list(std::move(copy));
  }
  if (const Record* record = value.as_record()) {
    Value copy = Value::record();
    for (const auto& [name, member] : *record) (*copy.as_record())[name] = own_copy(member);
    return copy;
  }
  return value;
}

bool variables::global_takes_any_kind(std::string_view name) {
  const Globals& all = registry();
  const auto found = all.declared.find(name);
  return found == all.declared.end() ? !all.late.contains(name) : found->second.kind == FieldKind::value;
}

namespace globals {

Value get(std::string_view name) {
  Globals& all = registry();
  if (const auto found = all.declared.find(name); found != all.declared.end())
    return all.written.read(found->second.kind, found->second.variable);
  if (const auto late = all.late.find(name); late != all.late.end()) {
    if (!late->second.value.defined()) late->second.value = late->second.make();
    return late->second.value;
  }
  const auto added = all.added.find(name);
  return added == all.added.end() ? Value() : added->second;
}

void set(std::string_view name, const Value& value) {
  const GlobalTraits known = traits(name);
  if (!known.writable || !takes(known, value)) return;
  Globals& all = registry();
  if (const auto found = all.declared.find(name); found != all.declared.end())
    return all.written.write(found->second.kind, found->second.variable, value);
  Value& added = all.added[std::string(name)];
  if (!added.operation() || value.operation()) added = value;
}

bool has(std::string_view name) {
  const Globals& all = registry();
  return all.declared.contains(name) || all.late.contains(name) || all.added.contains(name);
}

std::vector<std::string> names() {
  std::vector<std::string> names;
  for (const auto& [name, global] : registry().declared) names.push_back(name);
  for (const auto& [name, late] : registry().late) names.push_back(name);
  for (const auto& [name, value] : registry().added) names.push_back(name);
  return names;
}

GlobalTraits traits(std::string_view name) {
  const Globals& all = registry();
  const auto found = all.declared.find(name);
  return found != all.declared.end() ? found->second.traits : GlobalTraits{.writable = !all.late.contains(name)};
}

void reset() {
  Globals& all = registry();
  for (const auto& [name, global] : all.declared) {
    if (global.kind == FieldKind::list && !global.start.defined())
      static_cast<ListRef*>(global.variable)->reset();
    else
      write_field(global.kind, global.variable, own_copy(global.start));
  }
  for (auto& [name, late] : all.late) late.value = {};
  all.added.clear();
  all.written.clear();
}

void reset(std::string_view name) {
  Globals& all = registry();
  if (const auto found = all.declared.find(name); found != all.declared.end())
    set(name, own_copy(found->second.start));
  else if (const auto added = all.added.find(name); added != all.added.end())
    all.added.erase(added);
}

}  // namespace globals
