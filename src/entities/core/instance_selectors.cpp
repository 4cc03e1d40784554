#include "entities/core/instance_selectors.h"

#include <algorithm>

#include "enemies/enemy_base_object.h"
#include "enemies/soul_object.h"
#include "entities/entity_object.h"
#include "runtime/numbers.h"

namespace {

struct Candidate {
  InstanceRef instance;
  double distance;
};

bool holds_text(const Instance& instance, std::string_view variable, std::string_view text) {
  return instance.has(variable) && instance.get(variable).text() == text;
}

bool in_use(std::string_view filter) { return !filter.empty() && filter != "!Any"; }

std::vector<Candidate> candidates(Position from, const Wanted& wanted) {
  std::vector<Candidate> found;
  if (!wanted.type || wanted.name.empty()) return found;
  for (Instance& instance : all(*wanted.type)) {
    const double distance = distance_between(from.x, from.y, instance.x, instance.y);
    if (wanted.radius > 0 ? distance > wanted.radius : distance < -wanted.radius) continue;
    if (in_use(wanted.name) && !has_name(instance, wanted.name)) continue;
    if (in_use(wanted.tag) && !holds_text(instance, "e_tag", wanted.tag)) continue;
    found.push_back({instance, distance});
  }
  return found;
}

Selected chosen(const std::vector<Candidate>& ordered, int n, bool single) {
  Selected selected;
  const std::size_t count = n < 1 ? 0 : static_cast<std::size_t>(n);
  if (single) {
    if (count > 0 && count <= ordered.size()) selected.push_back(ordered[count - 1].instance);
    return selected;
  }
  for (std::size_t i = 0; i < std::min(count, ordered.size()); ++i) selected.push_back(ordered[i].instance);
  return selected;
}

}  // namespace

bool has_name(const Instance& instance, std::string_view name) {
  if (const EntityObject* entity = instance.as<EntityObject>()) return entity->e_name == name;
  return holds_text(instance, "e_name", name);
}

Selected instance_xth_nearest(Position from, int n, const Wanted& wanted, bool single) {
  std::vector<Candidate> found = candidates(from, wanted);
  std::ranges::stable_sort(found, {}, &Candidate::distance);
  return chosen(found, n, single);
}

Selected instance_xth_furtherest(Position from, int n, const Wanted& wanted, bool single) {
  std::vector<Candidate> found = candidates(from, wanted);
  std::ranges::stable_sort(found, std::greater{}, &Candidate::distance);
  return chosen(found, n, single);
}

Selected instance_xth_some(Position from, int n, const Wanted& wanted) {
  std::vector<Candidate> found = candidates(from, wanted);
  chance::shuffle(found);
  return chosen(found, n, false);
}

bool is_sorted(const Selection& selection) { return selection.method >= 1 && selection.method <= 5; }

Selected select_sorted(const Instance& from, const Selection& selection, const ObjectType& type,
                       std::string_view name) {
  const Position reference{from.x + selection.ox, from.y + selection.oy};
  const Wanted wanted{&type, name, selection.tag, selection.radius};
  const int n = selection.position;
  switch (selection.method) {
    case 1: return instance_xth_nearest(reference, n, wanted, true);
    case 2: return instance_xth_furtherest(reference, n, wanted, true);
    case 3: return instance_xth_nearest(reference, n, wanted, false);
    case 4: return instance_xth_furtherest(reference, n, wanted, false);
    case 5: return instance_xth_some(reference, n, wanted);
  }
  return {};
}

Instance* select_one(const Instance& from, Selection selection, const ObjectType& type, std::string_view name) {
  if (selection.method == 3) selection.method = 1;
  if (selection.method == 4) selection.method = 2;
  const Selected found = select_sorted(from, selection, type, name);
  return found.empty() ? nullptr : found.front().instance();
}

Selected all_named(const ObjectType& type, const std::string& name) {
  if (type.is(EntityObject::type())) return EntityDirectory::named(type, name);
  Selected found;
  if (name.empty()) return found;
  for (Instance& instance : all(type))
    if (has_name(instance, name)) found.emplace_back(instance);
  return found;
}

Instance* newest_named(const ObjectType& type, const std::string& name) {
  const Selected found = all_named(type, name);
  return found.empty() ? nullptr : found.front().instance();
}

Instance* oldest_named(const ObjectType& type, const std::string& name) {
  const Selected found = all_named(type, name);
  return found.empty() ? nullptr : found.back().instance();
}

Selected selected_by(const Instance& from, const Selection& selection, const ObjectType& type,
                     const std::string& name) {
  return is_sorted(selection) ? select_sorted(from, selection, type, name) : all_named(type, name);
}

Instance* somebody_named(const std::string& name) {
  for (const ObjectType* type : {&SoulObject::type(), &EnemyBaseObject::type(), &EntityObject::type()})
    if (Instance* found = oldest_named(*type, name)) return found;
  return nullptr;
}
