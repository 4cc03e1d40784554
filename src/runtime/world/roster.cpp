#include "runtime/world/roster.h"

#include <algorithm>

#include "runtime/world/world.h"

void Roster::enlist(Instance& instance, std::size_t place) {
  instance.order_ = static_cast<std::int32_t>(place);
  present_.add(place);
  if (members_.empty()) members_.resize(ObjectType::all().size());
  const ObjectType& type = instance.object_type();
  for (const ObjectType* of = &type; of; of = of->parent()) members_[of->first()].add(place);
  for (std::size_t event = 0; event < event_count; ++event)
    if (type.handles(static_cast<Event>(event))) handlers_[event].add(place);
}

void Roster::add(Instance& instance) {
  order_.push_back(&instance);
  enlist(instance, order_.size() - 1);
  awake_.add(order_.size() - 1);
}

void Roster::leave(Instance& instance) {
  const auto place = static_cast<std::size_t>(instance.order_);
  awake_.remove(place);
  present_.remove(place);
  ++gaps_;
}

void Roster::replace(Instance& old, Instance& by) {
  const auto place = static_cast<std::size_t>(old.order_);
  for (const ObjectType* of = &old.object_type(); of; of = of->parent()) members_[of->first()].remove(place);
  for (InstanceSet& handlers : handlers_) handlers.remove(place);
  order_[place] = &by;
  enlist(by, place);
}

void Roster::tidy() {
  std::vector<std::pair<Instance*, bool>> left;
  left.reserve(order_.size() - gaps_);
  for (std::size_t place = 0; place < order_.size(); ++place)
    if (present_.has(place)) left.emplace_back(order_[place], awake_.has(place));
  std::stable_partition(left.begin(), left.end(), [](const auto& entry) { return entry.first->persistent; });
  clear();
  for (const auto& [instance, awake] : left) {
    add(*instance);
    if (!awake) awake_.remove(order_.size() - 1);
  }
}

void Roster::clear() {
  order_.clear();
  awake_.clear();
  present_.clear();
  for (InstanceSet& members : members_) members.clear();
  for (InstanceSet& handlers : handlers_) handlers.clear();
  gaps_ = 0;
}

bool Roster::awake(const Instance& instance) const {
  return instance.order_ >= 0 && awake_.has(static_cast<std::size_t>(instance.order_));
}

void Roster::switch_all(bool on) {
  if (on)
    awake_ = present_;
  else
    awake_.clear();
}

void Roster::switch_type(const ObjectType& type, bool on) {
  if (members_.empty()) return;
  const auto& members = this->members(type).words();
  auto& awake = awake_.words();
  for (std::size_t word = 0; word < std::min(members.size(), awake.size()); ++word) {
    if (on)
      awake[word] |= members[word] & present_.words()[word];
    else
      awake[word] &= ~members[word];
  }
}
