#include "runtime/instances.h"

#include <algorithm>
#include <bit>

#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/world/world.h"

namespace instance_detail {
Instance& construct(const ObjectType& type, double x, double y, double depth) {
  return world().construct(type, x, y, depth);
}
void run_created(Instance& instance) { world().run_created(instance); }

Instance* first(const ObjectType& type) {
  const Roster& roster = world().roster;
  if (roster.size() == 0) return nullptr;
  const auto& members = roster.members(type).words();
  const auto& awake = roster.awake().words();
  for (std::size_t word = std::min(members.size(), awake.size()); word-- > 0;)
    if (const std::uint64_t found = members[word] & awake[word])
      return roster.at(word * 64 + 63 - static_cast<std::size_t>(std::countl_zero(found)));
  return nullptr;
}
}  // namespace instance_detail

Instance& create(const ObjectType& type, double x, double y, double depth) {
  Instance& instance = world().construct(type, x, y, depth);
  world().run_created(instance);
  return instance;
}

Instance& create_with(const ObjectType& type, double x, double y, double depth, const Record& values) {
  Instance& instance = world().construct(type, x, y, depth);
  for (const auto& [name, value] : values) instance.set(name, value);
  world().run_created(instance);
  return instance;
}

Instance& turn_into(Instance& instance, const ObjectType& type) { return world().turn_into(instance, type); }

int count(const ObjectType& type) {
  const Roster& roster = world().roster;
  if (roster.size() == 0) return 0;
  const auto& members = roster.members(type).words();
  const auto& awake = roster.awake().words();
  int count = 0;
  for (std::size_t word = 0; word < std::min(members.size(), awake.size()); ++word)
    count += std::popcount(members[word] & awake[word]);
  return count;
}

std::size_t count_even_switched_off() { return world().roster.size() - world().roster.gaps(); }

Instance* nearest(const ObjectType& type, double x, double y, int rank, const Instance* without) {
  static std::vector<std::pair<double, Instance*>> distances;  // kept, so that asking allocates nothing
  distances.clear();
  for (Instance& instance : all(type))
    if (&instance != without) distances.emplace_back(distance_between(x, y, instance.x, instance.y), &instance);
  if (rank < 0 || static_cast<std::size_t>(rank) >= distances.size()) return nullptr;
  std::stable_sort(distances.begin(), distances.end(), [](const auto& a, const auto& b) { return a.first < b.first; });
  return distances[static_cast<std::size_t>(rank)].second;
}

// Lists of running walks are used again, so that a walk allocates nothing.
namespace {
std::vector<std::unique_ptr<std::vector<std::uint64_t>>> spare_lists;
std::vector<std::uint64_t>* take_list() {
  if (spare_lists.empty()) return new std::vector<std::uint64_t>;
  auto* list = spare_lists.back().release();
  spare_lists.pop_back();
  return list;
}
}  // namespace

InstanceWalk::InstanceWalk(const ObjectType& type, Which which) : waiting_(take_list()), type_(&type), which_(which) {
  const Roster& roster = world().roster;
  const auto& among = (which == Which::active ? roster.awake() : roster.present()).words();
  waiting_->clear();
  if (roster.size() > 0) {
    const auto& members = roster.members(type).words();
    waiting_->resize(std::min(members.size(), among.size()));
    for (std::size_t word = 0; word < waiting_->size(); ++word) (*waiting_)[word] = members[word] & among[word];
  }
  word_ = waiting_->size();
}

InstanceWalk::InstanceWalk(InstanceWalk&& other) noexcept
    : waiting_(std::exchange(other.waiting_, nullptr)), word_(other.word_), type_(other.type_), which_(other.which_) {}

InstanceWalk::~InstanceWalk() {
  if (waiting_) spare_lists.emplace_back(waiting_);
}

Instance* InstanceWalk::next() {
  const Roster& roster = world().roster;
  while (word_ > 0) {
    std::uint64_t& waiting = (*waiting_)[word_ - 1];
    if (waiting == 0) {
      --word_;
      continue;
    }
    const std::size_t bit = 63 - static_cast<std::size_t>(std::countl_zero(waiting));
    waiting &= ~(std::uint64_t{1} << bit);
    const std::size_t place = (word_ - 1) * 64 + bit;
    const bool there = (which_ == Which::active ? roster.awake() : roster.present()).has(place);
    if (there && roster.members(*type_).has(place)) return roster.at(place);  // it may have turned into another type
  }
  return nullptr;
}

void switch_off_all(const Instance* but) {
  Roster& roster = world().roster;
  const bool keeps = but && roster.awake(*but);
  roster.switch_all(false);
  if (keeps) roster.switch_on(world().place_of(*but));
}
void switch_on_all() { world().roster.switch_all(true); }
void switch_off(const ObjectType& type) { world().roster.switch_type(type, false); }
void switch_on(const ObjectType& type) { world().roster.switch_type(type, true); }
void switch_off(Instance& instance) {
  if (!instance.gone()) world().roster.switch_off(world().place_of(instance));
}
void switch_on(Instance& instance) {
  if (!instance.gone()) world().roster.switch_on(world().place_of(instance));
}
void switch_off(const Box& area) {
  World& all = world();
  all.current_index().near(area, [&](const auto& entry) { all.roster.switch_off(all.place_of(*entry.instance)); });
}
void switch_on(const Box& area) {
  World& all = world();
  all.current_index().near(area, [&](const auto& entry) { all.roster.switch_on(all.place_of(*entry.instance)); });
}
