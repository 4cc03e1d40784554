#include "runtime/world/world.h"

#include "runtime/assets/manifest.h"
#include "runtime/instances.h"
#include "runtime/world/extras.h"

namespace {
std::unique_ptr<World>& the_world() {
  static auto world = std::make_unique<World>();
  return world;
}
}  // namespace

World& world() { return *the_world(); }
void forget_world() { the_world() = std::make_unique<World>(); }

// What is left has seen an error on its way: it goes without a word.
World::~World() {
  for (std::size_t place = 0; place < roster.size(); ++place)
    if (roster.present().has(place)) delete roster.at(place);
}

void World::adopt(Instance& instance, std::uint32_t place, std::int64_t id) {
  instance.place_ = place;
  instance.id_ = id;
  places_[place].instance = &instance;
}

Instance& World::construct(const ObjectType& type, double x, double y, double depth) {
  Instance& instance = *type.construct();
  if (!instance.sprite_index()) instance.sprite_index = manifest::sprite_of_type(instance.object_type().name());
  instance.x = instance.xstart = instance.xprevious = x;
  instance.y = instance.ystart = instance.yprevious = y;
  if (depth != depth_of_type) instance.depth = depth;
  if (free_places_.empty()) {
    free_places_.push_back(static_cast<std::uint32_t>(places_.size()));
    places_.emplace_back();
  }
  const std::uint32_t place = free_places_.back();
  free_places_.pop_back();
  adopt(instance, place, next_id_++);
  roster.add(instance);
  if (!instance.moved_) instance.mark_moved();
  return instance;
}

void World::run_created(Instance& instance) {
  if (instance.gone()) return;
  const Running running(instance, "created");
  instance.created();
}

void World::let_go(Instance& instance) {
  instance.gone_ = true;
  roster.leave(instance);
  index.take_out(instance);
  Place& place = places_[instance.place_];
  place.instance = nullptr;
  place.generation = ++last_generation;
  free_places_.push_back(instance.place_);
  instance.place_ = 0;
  gone_.emplace_back(&instance);
}

void World::destroy(Instance& instance, bool with_event) {
  if (instance.gone_) return;
  let_go(instance);
  if (with_event) {
    const Running running(instance, "destroyed");
    instance.destroyed();
  }
  const Running running(instance, "clean up");
  instance.clean_up();
}

Instance& World::turn_into(Instance& old, const ObjectType& type) {
  Instance& instance = *type.construct();
  if (!instance.sprite_index()) instance.sprite_index = manifest::sprite_of_type(instance.object_type().name());
  instance.x = old.x;
  instance.y = old.y;
  instance.xprevious = old.xprevious;
  instance.yprevious = old.yprevious;
  instance.xstart = old.xstart;
  instance.ystart = old.ystart;
  instance.image_xscale = old.image_xscale;
  instance.image_yscale = old.image_yscale;
  instance.image_angle = old.image_angle;
  index.take_out(old);
  roster.replace(old, instance);
  adopt(instance, old.place_, old.id_);
  old.place_ = 0;
  old.gone_ = true;
  gone_.emplace_back(&old);
  if (!instance.moved_) instance.mark_moved();
  run_created(instance);
  return instance;
}

void World::resize_room(double width, double height) {
  current_index();
  index.resize(width, height);
  for (std::size_t place = 0; place < roster.size(); ++place) {
    if (!roster.present().has(place)) continue;
    Instance& instance = *roster.at(place);
    instance.cell_ = -1;
    index.put(instance);
  }
}

CollisionIndex& World::current_index() {
  for (Instance* instance : moved_) {
    instance->moved_ = false;
    if (!instance->gone_) index.put(*instance);
  }
  moved_.clear();
  return index;
}

void World::bury_the_gone() {
  if (gone_.empty()) return;
  current_index();
  // The fields of one may hold the last word of another, so all go together.
  const auto buried = std::move(gone_);
  gone_.clear();
  if (roster.gaps() > 64 && roster.gaps() * 4 > roster.size()) roster.tidy();
}

void World::end_room(bool persistent_too) {
  ending_room = true;
  // Clean-up code may make new instances; they go as well.
  for (std::size_t place = 0; place < roster.size(); ++place) {
    if (!roster.present().has(place)) continue;
    Instance& instance = *roster.at(place);
    if (instance.persistent && !persistent_too) continue;
    let_go(instance);
    const Running running(instance, "clean up");
    instance.clean_up();
  }
  ending_room = false;
  bury_the_gone();
  roster.tidy();
}

InstanceRef::InstanceRef(const Instance* instance) {
  if (!instance || instance->gone()) return;
  place_ = World::place_of_reference(*instance);
  generation_ = world().generation(place_);
}

Instance* InstanceRef::instance() const { return place_ == 0 ? nullptr : world().at_place(place_, generation_); }
