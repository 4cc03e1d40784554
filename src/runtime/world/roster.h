#pragma once

#include <cstddef>
#include <cstdint>
#include <vector>

#include "runtime/object_type.h"

class Instance;

// A set of instances, a bit for each place in the order of creation.
class InstanceSet {
 public:
  bool has(std::size_t place) const { return place / 64 < words_.size() && words_[place / 64] >> (place % 64) & 1; }
  void add(std::size_t place) {
    if (place / 64 >= words_.size()) words_.resize(place / 64 + 1);
    words_[place / 64] |= std::uint64_t{1} << (place % 64);
  }
  void remove(std::size_t place) {
    if (place / 64 < words_.size()) words_[place / 64] &= ~(std::uint64_t{1} << (place % 64));
  }
  void clear() { std::fill(words_.begin(), words_.end(), 0); }
  const std::vector<std::uint64_t>& words() const { return words_; }
  std::vector<std::uint64_t>& words() { return words_; }

 private:
  std::vector<std::uint64_t> words_;
};

// All instances in the order in which their events run: persistent ones first, then the oldest first. Switching
// thousands off and a few hundred on again is a matter of a few machine words, which levels do in every frame.
class Roster {
 public:
  void add(Instance& instance);
  void leave(Instance& instance);  // gone; its place stays empty until tidy()
  void replace(Instance& old, Instance& by);
  void tidy();  // closes the gaps; not while somebody walks over the roster
  void clear();

  Instance* at(std::size_t place) const { return order_[place]; }
  std::size_t size() const { return order_.size(); }
  std::size_t gaps() const { return gaps_; }
  bool awake(const Instance& instance) const;

  const InstanceSet& awake() const { return awake_; }
  const InstanceSet& present() const { return present_; }  // switched off or not
  const InstanceSet& members(const ObjectType& type) const { return members_[type.first()]; }
  const InstanceSet& handlers(Event event) const { return handlers_[static_cast<std::size_t>(event)]; }

  void switch_on(std::size_t place) { awake_.add(place); }
  void switch_off(std::size_t place) { awake_.remove(place); }
  void switch_all(bool on);
  void switch_type(const ObjectType& type, bool on);

 private:
  void enlist(Instance& instance, std::size_t place);

  std::vector<Instance*> order_;
  InstanceSet awake_, present_;
  std::vector<InstanceSet> members_;  // by type, derived ones included
  InstanceSet handlers_[event_count];
  std::size_t gaps_ = 0;
};
