#include "entities/motion/movement_entity.h"

#include <algorithm>
#include <utility>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "enemies/enemy_base_object.h"
#include "entities/core/instance_selectors.h"
#include "entities/core/searched_type.h"
#include "entities/motion/approach.h"
#include "player/player_object.h"
#include "runtime/motion.h"
#include "runtime/numbers.h"
#include "world/walls/walls.h"
#include "world/ways/put_elsewhere.h"

namespace {

Instance* wall_of(const Instance& walker) {
  if (const auto* entity = walker.as<EntityObject>()) return entity->own_wall();
  for (CyclerwallSolidObject& wall : all<CyclerwallSolidObject>())
    if (wall.e_temp_owner.instance() == &walker) return &wall;
  return nullptr;
}

}  // namespace

void MovementEntity::on_activate() {
  if (!accept_call()) return;
  if (e_slave.empty()) {
    destination_ = {};
    return;
  }
  if (!e_jump_target.empty()) jump();
  if (e_progress)
    halt();
  else
    set_out();
}

void MovementEntity::step() {
  if (global::game_freeze) return;
  obey_request();
  if (e_progress) move();
  count_down();
}

Selected MovementEntity::selected_slaves() const {
  const ObjectType* type = searched_type(selection.type);
  return type ? selected_by(*this, selection, *type, e_slave) : Selected();
}

Instance* MovementEntity::point(const std::string& name) const {
  const Selection& where = second_selection;
  const ObjectType* type = searched_type(where.type);
  if (!type) return nullptr;
  return is_sorted(where) ? select_one(*this, where, *type, name) : oldest_named(*type, name);
}

void MovementEntity::jump() {
  const Instance* there = e_jump_target == "!Player" ? first<PlayerObject>() : point(e_jump_target);
  if (!there) return;
  const Position place{there->x, there->y};
  const Selected put = selected_slaves();
  for (const InstanceRef& slave : put) {
    Instance& thing = *slave.instance();
    thing.x = place.x;
    thing.y = place.y;
    forget_way_here(thing);
  }
  if (!put.empty()) entity_setchain();
}

void MovementEntity::set_out() {
  slaves_.clear();
  for (const InstanceRef& found : selected_slaves()) {
    Instance& slave = *found.instance();
    slaves_.push_back({found, {slave.x, slave.y}});
    if (flies()) slave.speed = slave.direction = 0;
  }
  e_progress = !slaves_.empty();
  destination_ = point(e_move_target);
}

void MovementEntity::halt() {
  for (const Slave& slave : slaves_)
    if (Instance* instance = slave.instance.instance()) instance->speed = instance->direction = 0;
  e_progress = false;
}

void MovementEntity::move() {
  if (slaves_.empty()) set_out();  // a map or an older save has only said that they are on their way
  if (e_slave.empty()) {
    destination_ = {};
    e_progress = false;
    return;
  }
  const Instance* aimed = flies() ? aim() : nullptr;
  // All have their turn, also after one of them has ended it. What that fires may send them elsewhere.
  for (std::size_t i = 0; i < slaves_.size(); ++i) {
    Instance* instance = slaves_[i].instance.instance();
    if (!instance) {
      e_progress = false;
      continue;
    }
    if (flies())
      fly(*instance, aimed);
    else
      walk(slaves_[i], *instance);
    if (e_move_dist <= -1 || i >= slaves_.size()) continue;
    const Position start = slaves_[i].start;
    if (distance_between(start.x, start.y, instance->x, instance->y) < e_move_dist) continue;
    instance->speed = instance->direction = 0;
    arrive();
  }
}

void MovementEntity::walk(Slave& slave, Instance& walker) {
  const Instance* there = destination_.instance();
  if (e_move_target.empty() || !there) {
    e_progress = false;
    return;
  }
  Instance* wall = wall_of(walker);
  if (wall) switch_off(*wall);  // it isn't in its own way
  const bool minds_walls = e_move_type == 1 || walker.is<EnemyBaseObject>();
  const Position place{there->x, there->y}, goal = minds_walls ? place_to_stand(walker, place) : place;
  if (wall) switch_on(*wall);
  const double length = frame_units() * e_move_spd;
  constexpr double near = 0.75;  // of the way of a unit
  if (distance_between(walker.x, walker.y, goal.x, goal.y) <= near * e_move_spd) {
    const std::string next = there->get("e_next").text();
    if (const Instance* on = next.empty() ? nullptr : point(next))
      destination_ = on;
    else
      arrive();
    return;
  }
  const double toward = direction_to(walker.x, walker.y, goal.x, goal.y);
  if (slave.bound_for != destination_) slave.heading = toward;
  slave.bound_for = destination_;

  if (wall) switch_off(*wall);
  const double faced = std::exchange(walker.direction, slave.heading);
  if (e_move_type == 1)
    motion::potential_step(walker, goal.x, goal.y, length, SolidstructureObject::type());
  else
    motion::potential_step_among_solids(walker, goal.x, goal.y, length);
  slave.heading = std::exchange(walker.direction, e_move_type == 1 ? faced : toward);
  if (wall) switch_on(*wall);
}

// Whom a flight follows; null keeps it straight.
const Instance* MovementEntity::aim() const {
  if (!e_move_dir.is_text()) return nullptr;
  const std::string& name = e_move_dir.as_text();
  if (name == "!Player") return first<PlayerObject>();
  return !is_sorted(second_selection) && second_selection.type == "!Entity" ? somebody_named(name) : point(name);
}

void MovementEntity::fly(Instance& slave, const Instance* aimed) const {
  if (!e_move_dir.is_text())
    slave.direction = e_move_dir.number();
  else if (aimed)
    slave.direction = direction_to(slave.x, slave.y, aimed->x, aimed->y);
  slave.speed = e_move_spd / 2;  // which counts in sixtieths of a second
}

void MovementEntity::arrive() {
  e_progress = false;
  entity_setchain();
}

// The cooldown holds back firings, not activations.
void MovementEntity::entity_setchain() {
  if (!cooling()) begin_firing();
}

void MovementEntity::note_way() {
  const Instance* next = destination_.instance();
  e_term_destination = next ? next->get("e_name").text() : "";
  e_term_slaves = std::make_shared<List>();
  if (!e_progress) return;
  for (const Slave& slave : slaves_)
    if (const Instance* thing = slave.instance.instance())
      e_term_slaves->push_back(Value::record({{"type", thing->object_type().name()},
                                              {"x", thing->x()},
                                              {"y", thing->y()},
                                              {"start_x", slave.start.x},
                                              {"start_y", slave.start.y},
                                              {"heading", slave.heading}}));
}

// Nobody has moved yet since the load: whoever stands where a slave stood is that slave.
void MovementEntity::started() {
  if (!e_progress || !e_term_slaves) return;
  destination_ = point(e_term_destination);
  for (const Value& entry : *e_term_slaves) {
    const Record* saved = entry.as_record();
    const ObjectType* type = saved ? ObjectType::named(saved->get("type").as_text()) : nullptr;
    const auto is_known = [&](const Instance* thing) {
      return std::ranges::any_of(slaves_, [&](const Slave& slave) { return slave.instance.instance() == thing; });
    };
    Instance* thing = nullptr;
    for (int rank = 0; type && (rank == 0 || is_known(thing)); ++rank)
      thing = nearest(*type, saved->get("x").number(), saved->get("y").number(), rank);
    if (!thing) continue;
    slaves_.push_back({thing, {saved->get("start_x").number(), saved->get("start_y").number()}, destination_,
                       saved->get("heading").number()});
  }
}
