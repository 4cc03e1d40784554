#include "save/placed_things.h"

#include <algorithm>
#include <map>
#include <vector>

#include "core/of_the_moment.h"
#include "core/saved_games.h"
#include "core/saves_keep.h"
#include "entities/entity_object.h"
#include "level/level_start.h"
#include "newcore/character/character_object.h"
#include "player/player_object.h"
#include "runtime/dialog.h"
#include "runtime/room.h"
#include "save/room_instances.h"
#include "save/saved_value.h"
#include "world/doors/doors_object.h"

namespace {

struct Placed {
  InstanceRef thing;
  const ObjectType* type;
  double x, y, xscale, yscale;

  explicit Placed(const Instance& thing)
      : thing(thing), type(&thing.object_type()), x(thing.x), y(thing.y), xscale(thing.image_xscale),
        yscale(thing.image_yscale) {}
  bool is_as_it_was() const {
    const Instance* now = thing.instance();
    return now && &now->object_type() == type && now->x == x && now->y == y && now->image_xscale == xscale &&
           now->image_yscale == yscale && kept_in_saves(*type).empty();
  }
};

// Of the running room.
std::vector<Placed> by_its_plan;
std::vector<InstanceRef> since_then;

// Doors stand in a plan until they turn into entities. The rest is listed elsewhere, or every level makes its own.
bool has_no_list_of_its_own(const Instance& thing) {
  return !(thing.persistent || is_of_the_moment(thing.object_type()) || thing.is<EntityObject>() ||
           thing.is<DoorsObject>() || thing.is<CharacterObject>() || thing.is<PlayerObject>() || belongs_to_basis(thing) ||
           std::ranges::any_of(instance_kinds(), [&](const SnapshotKind& kind) { return thing.is(*kind.type); }));
}

constexpr const char* looks[] = {"depth",       "visible",     "image_xscale", "image_yscale", "image_angle", "image_index",
                                 "image_alpha", "image_blend", "sprite_index", "direction"};

Value record_of(const Instance& thing) {
  Value saved = Value::record({{"type", thing.object_type().name()}, {"x", thing.x()}, {"y", thing.y()}});
  Record& record = *saved.as_record();
  for (const char* name : looks) record[name] = saved_value(thing.get(name));
  for (const std::string& name : thing.variable_names()) {
    const DeclaredVariable* declared = thing.object_type().variable(name);
    if (!declared || declared->saved) record[name] = saved_value(thing.get(name));
  }
  return saved;
}

void make_again(const Record& record) {
  const std::string& name = record.get("type").as_text();
  const ObjectType* type = ObjectType::named(name);
  if (!type) return debug::log("This build knows no " + name + ": one is left out.");
  Instance& thing = create(*type, record.get("x").number(), record.get("y").number(), record.get("depth").number());
  for (const auto& [variable, value] : record)
    if (variable != "type" && value.defined()) thing.set(variable, value);
  keep_in_saves(thing);
}

// By its type and the place that the plan gives it, so that a room whose plan has grown since is as good. Where any of
// several kinds will do, another may stand there now.
void take_away(const List& gone) {
  std::multimap<std::pair<double, double>, const ObjectType*> wanted;
  for (const Value& entry : gone)
    if (const Record* record = entry.as_record())
      if (const ObjectType* type = ObjectType::named(record->get("type").as_text()))
        wanted.emplace(std::pair(record->get("x").number(), record->get("y").number()), type);
  const auto take = [&](auto is_meant) {
    for (const Placed& placed : by_its_plan) {
      if (wanted.empty()) return;
      Instance* thing = placed.thing.instance();
      const auto [first, last] = wanted.equal_range({placed.x, placed.y});
      const auto found = std::find_if(first, last, [&](const auto& entry) { return is_meant(*entry.second, *placed.type); });
      if (!thing || found == last) continue;
      thing->remove();
      wanted.erase(found);
    }
  };
  take([](const ObjectType& gone, const ObjectType& here) { return &gone == &here; });
  take([](const ObjectType& gone, const ObjectType& here) { return gone.parent() == here.parent(); });
}

const List& list_in(const Record& snapshot, std::string_view name) {
  static const List none;
  const List* list = snapshot.get(name).as_list();
  return list ? *list : none;
}

}  // namespace

void keep_in_saves(Instance& thing) { since_then.emplace_back(thing); }

void note_placed_things() {
  by_its_plan.clear();
  for (const Instance& thing : all<Instance>())
    if (room::layer_of(thing) != 0 && has_no_list_of_its_own(thing)) by_its_plan.emplace_back(thing);
  for (const InstanceRef& reference : since_then)
    if (const Instance* thing = reference.instance(); thing && room::layer_of(*thing) == 0 && has_no_list_of_its_own(*thing))
      by_its_plan.emplace_back(*thing);
  std::ranges::reverse(by_its_plan);  // the oldest first
  since_then.clear();
}

void write_placed_things(Record& snapshot) {
  List gone, come;
  const auto add = [&](const Instance* thing) {
    if (thing && has_no_list_of_its_own(*thing)) come.push_back(record_of(*thing));
  };
  for (const Placed& placed : by_its_plan) {
    if (placed.is_as_it_was()) continue;
    gone.push_back(Value::record({{"type", placed.type->name()}, {"x", placed.x}, {"y", placed.y}}));
    add(placed.thing.instance());
  }
  for (const InstanceRef& thing : since_then) add(thing.instance());
  snapshot["gone_data"] = Value::list(std::move(gone));
  snapshot["come_data"] = Value::list(std::move(come));
}

void read_placed_things(const Record& snapshot) {
  take_away(list_in(snapshot, "gone_data"));
  for (const Value& entry : list_in(snapshot, "come_data"))
    if (const Record* record = entry.as_record()) make_again(*record);
}
