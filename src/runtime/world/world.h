#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "runtime/instance.h"
#include "runtime/world/collision_index.h"
#include "runtime/world/roster.h"

// Everything that exists in the program: the instances of the current room and the persistent ones.
class World {
 public:
  Roster roster;
  CollisionIndex index;

  Instance& construct(const ObjectType& type, double x, double y, double depth);
  void run_created(Instance& instance);
  void destroy(Instance& instance, bool with_event);
  Instance& turn_into(Instance& instance, const ObjectType& type);
  void adopt(Instance& instance, std::uint32_t place, std::int64_t id);

  bool awake(const Instance& instance) const { return !instance.gone_ && roster.awake(instance); }
  std::size_t place_of(const Instance& instance) const { return static_cast<std::size_t>(instance.order_); }

  static std::uint32_t layer_of(const Instance& instance) { return instance.layer_; }
  static void put_on_layer(Instance& instance, std::uint32_t layer, double depth) {
    instance.layer_ = layer;
    instance.depth = depth;
  }

  // What most do without (runtime/world/extras.h): null where there is none, or made.
  static const Instance::Extras* extras_of(const Instance& instance) { return instance.extras_.get(); }
  static Instance::Extras& make_extras(Instance& instance);

  void resize_room(double width, double height);
  void moved(Instance& instance) { moved_.push_back(&instance); }
  CollisionIndex& current_index();  // after all that has moved since

  ~World();
  void bury_the_gone();  // frees their memory; at the end of a frame, when no handler runs
  void end_room(bool persistent_too);  // clean_up for all that doesn't go on

  // References.
  std::uint32_t generation(std::uint32_t place) const { return places_[place].generation; }
  Instance* at_place(std::uint32_t place, std::uint32_t generation) const {
    if (place >= places_.size()) return nullptr;  // a reference from an earlier run of the program
    const Place& found = places_[place];
    return found.generation == generation ? found.instance : nullptr;
  }
  static std::uint32_t place_of_reference(const Instance& instance) { return instance.place_; }

  bool ending_room = false;

 private:
  friend class CollisionIndex;
  friend class Roster;
  struct Place {
    Instance* instance = nullptr;
    std::uint32_t generation = ++last_generation;
  };
  static inline std::uint32_t last_generation = 0;  // never used twice, not even by the next world
  void let_go(Instance& instance);

  std::vector<Place> places_ = std::vector<Place>(1);
  std::vector<std::uint32_t> free_places_;
  std::vector<Instance*> moved_;
  std::vector<std::unique_ptr<Instance>> gone_;
  std::int64_t next_id_ = 100001;
};

World& world();
void forget_world();  // as if nothing had run

// Names the running handler for error reports: "obj_door step".
class Running {
 public:
  Running(const Instance& instance, const char* event);
  ~Running();
  Running(const Running&) = delete;
  Running& operator=(const Running&) = delete;
  static std::vector<std::string> stack();
  static std::vector<std::string> taken_from_exception();  // and forgotten

 private:
  const ObjectType* type_;
  const char* event_;
  Running* outer_;
};
