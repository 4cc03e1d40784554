#pragma once

#include <cstddef>
#include <cstdint>
#include <limits>
#include <string_view>
#include <vector>

#include "runtime/instance.h"

// Making instances, finding them, and switching them off and on.
//
//   auto& shot = create<FireballObject>(x, y, depth);
//   for (auto& monster : all<EnemyObject>()) monster.alert();
//   if (auto* player = first<PlayerObject>()) …
//
// Queries know active instances only, derived types included, and answer the newest first; those that levels have
// switched off are found by all_even_switched_off<T>().

struct Layer;

inline constexpr double depth_of_type = std::numeric_limits<double>::infinity();

namespace instance_detail {
Instance& construct(const ObjectType& type, double x, double y, double depth);
void run_created(Instance& instance);
Instance* first(const ObjectType& type);
}  // namespace instance_detail

// The created event runs before this returns. An instance that removes itself in it can still be written to
// until the end of the frame. `prepare` sets fields after the defaults and before the event.
Instance& create(const ObjectType& type, double x, double y, double depth = depth_of_type);
Instance& create_with(const ObjectType& type, double x, double y, double depth, const Record& values);
Instance& create_on_layer(const ObjectType& type, double x, double y, std::string_view layer);
Instance& create_on_layer(const ObjectType& type, double x, double y, const Layer& layer, const Record& values = {});

template <class T>
T& create(double x, double y, double depth = depth_of_type) {
  return static_cast<T&>(create(T::type(), x, y, depth));
}
template <class T, class Prepare>
T& create(double x, double y, double depth, Prepare&& prepare) {
  auto& instance = static_cast<T&>(instance_detail::construct(T::type(), x, y, depth));
  prepare(instance);
  instance_detail::run_created(instance);
  return instance;
}

// Gives the instance another type in place: it stays the same to all that know it, keeps its position, scale
// and angle, and starts anew with the defaults and the created event of the new type.
Instance& turn_into(Instance& instance, const ObjectType& type);

// A walk over the instances that were active when it began. It skips those that go or are switched off
// meanwhile and doesn't visit new ones.
class InstanceWalk {
 public:
  enum class Which { active, all };
  explicit InstanceWalk(const ObjectType& type, Which which = Which::active);
  InstanceWalk(InstanceWalk&& other) noexcept;
  ~InstanceWalk();
  Instance* next();  // null at the end

 private:
  std::vector<std::uint64_t>* waiting_;
  std::size_t word_;
  const ObjectType* type_;
  Which which_;
};

template <class T>
class InstanceLoop {
 public:
  explicit InstanceLoop(const ObjectType& type, InstanceWalk::Which which = InstanceWalk::Which::active)
      : walk_(type, which) {}
  struct End {};
  class Iterator {
   public:
    explicit Iterator(InstanceWalk& walk) : walk_(&walk), current_(walk.next()) {}
    T& operator*() const { return static_cast<T&>(*current_); }
    Iterator& operator++() {
      current_ = walk_->next();
      return *this;
    }
    bool operator!=(End) const { return current_ != nullptr; }

   private:
    InstanceWalk* walk_;
    Instance* current_;
  };
  Iterator begin() { return Iterator(walk_); }
  End end() const { return {}; }

 private:
  InstanceWalk walk_;
};

template <class T>
InstanceLoop<T> all() { return InstanceLoop<T>(T::type()); }
inline InstanceLoop<Instance> all(const ObjectType& type) { return InstanceLoop<Instance>(type); }
// The one listing that includes what is switched off.
inline InstanceLoop<Instance> all_even_switched_off(const ObjectType& type) {
  return InstanceLoop<Instance>(type, InstanceWalk::Which::all);
}
template <class T>
InstanceLoop<T> all_even_switched_off() { return InstanceLoop<T>(T::type(), InstanceWalk::Which::all); }

template <class T>
T* first() { return static_cast<T*>(instance_detail::first(T::type())); }
inline Instance* first(const ObjectType& type) { return instance_detail::first(type); }

int count(const ObjectType& type);
std::size_t count_even_switched_off();  // of all types
template <class T>
int count() { return count(T::type()); }
template <class T>
bool exists() { return first<T>() != nullptr; }

// By origin. `rank` 0 is the nearest, 1 the second …
Instance* nearest(const ObjectType& type, double x, double y, int rank = 0, const Instance* without = nullptr);
template <class T>
T* nearest(double x, double y, int rank = 0, const Instance* without = nullptr) {
  return static_cast<T*>(nearest(T::type(), x, y, rank, without));
}

// What is switched off has no events, isn't drawn and is found by no query, but keeps its state.
void switch_off_all(const Instance* but = nullptr);
void switch_on_all();
void switch_off(const ObjectType& type);
void switch_on(const ObjectType& type);
void switch_off(Instance& instance);
void switch_on(Instance& instance);
// Everything whose box overlaps the rectangle, edges included.
void switch_off(const Box& area);
void switch_on(const Box& area);
template <class T>
void switch_on() { switch_on(T::type()); }
template <class T>
void switch_off() { switch_off(T::type()); }

template <class... Types>
void destroy_all() {
  for (const ObjectType* type : {&Types::type()...})
    for (Instance& thing : all(*type)) thing.destroy();
}
