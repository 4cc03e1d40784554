#include "save/placed_things.h"

#include <algorithm>
#include <map>
#include <vector>

#include "core/of_the_moment.h"
#include "core/saved_games.h"
#include "level/level_start.h"
#include "newcore/character/character_object.h"
#include "player/player_object.h"
#include "runtime/dialog.h"
#include "runtime/room.h"
#include "save/room_plan.h"
#include "world/doors/doors_object.h"

namespace {

std::vector<InstanceRef> since_then;  // who came since the room was made

bool has_own_records(const Instance& thing) { return SavedType::of(thing.object_type()).kind; }

// Doors stand in a plan until they turn into entities. The rest is listed elsewhere, or every level makes its own.
bool has_no_list_of_its_own(const Instance& thing) {
  return !(thing.persistent || has_own_records(thing) || is_of_the_moment(thing.object_type()) || thing.is<DoorsObject>() ||
           thing.is<CharacterObject>() || thing.is<PlayerObject>() || belongs_to_basis(thing));
}

// What has been moved or resized is made anew, since the walls and lights that it brings are, too.
bool stands_as_it_stood(const Planned& planned) {
  const Instance* now = planned.thing.instance();
  return now && &now->object_type() == planned.type && now->x == planned.x && now->y == planned.y &&
         now->image_xscale == planned.xscale && now->image_yscale == planned.yscale;
}

// A map may give a thing a property "type", which isn't what tells its type here.
constexpr const char* type_property = "property type";

Value record_of(const Instance& thing) {
  std::vector<Record::Member> members{{"type", thing.object_type().name()}, {"x", thing.x()}, {"y", thing.y()}};
  for (auto& member : room_plan::changes(thing, nullptr)) {
    if (member.first == "type") member.first = type_property;
    members.push_back(std::move(member));
  }
  return Value::record(std::move(members));
}

void make_again(const Record& record) {
  const std::string& name = record.get("type").as_text();
  const ObjectType* type = ObjectType::named(name);
  if (!type) return debug::log("This build knows no " + name + ": one is left out.");
  Instance& thing = create(*type, record.get("x").number(), record.get("y").number(), record.get("depth").number());
  for (const auto& [variable, value] : record)
    if (variable != "type" && value.defined()) thing.set(variable == type_property ? "type" : variable, value);
  keep_in_saves(thing);
}

// Null if it has gone, or another list tells of it.
Instance* thing_of(const Planned& planned) {
  Instance* thing = planned.thing.instance();
  return thing && has_no_list_of_its_own(*thing) ? thing : nullptr;
}

void change(const Value& number, const Record& changes) {
  const Planned* planned = room_plan::numbered(number);
  if (Instance* thing = planned ? thing_of(*planned) : nullptr) room_plan::apply(*thing, changes);
}

// By its number in the plan, since several may begin in one place. What this plan doesn't know by number, as in older files,
// goes by its type and place. Where any of several kinds will do, another may stand there now.
void take_away(const List& gone) {
  std::multimap<std::pair<double, double>, const ObjectType*> wanted;
  for (const Value& entry : gone) {
    const Record* record = entry.as_record();
    const ObjectType* type = record ? ObjectType::named(record->get("type").as_text()) : nullptr;
    if (!type) continue;
    const Planned* planned = room_plan::numbered(record->get("plan"));
    if (!planned || planned->type != type)
      wanted.emplace(std::pair(record->get("x").number(), record->get("y").number()), type);
    else if (Instance* thing = thing_of(*planned))
      thing->remove();
  }
  const auto take = [&](auto is_meant) {
    for (const Planned& planned : room_plan::all()) {
      if (wanted.empty()) return;
      Instance* thing = thing_of(planned);
      if (!thing) continue;
      const auto [first, last] = wanted.equal_range({planned.x, planned.y});
      const auto found =
          std::find_if(first, last, [&](const auto& entry) { return is_meant(*entry.second, *planned.type); });
      if (found == last) continue;
      thing->remove();
      wanted.erase(found);
    }
  };
  take([](const ObjectType& gone, const ObjectType& here) { return &gone == &here; });
  take([](const ObjectType& gone, const ObjectType& here) { return gone.parent() == here.parent(); });
}

}  // namespace

void keep_in_saves(Instance& thing) { since_then.emplace_back(thing); }

void note_placed_things() {
  std::vector<std::int64_t> made_by_the_room;
  for (const InstanceRef& reference : since_then)
    if (const Instance* thing = reference.instance()) made_by_the_room.push_back(thing->id());
  since_then.clear();
  std::vector<const Instance*> things;
  for (const Instance& thing : all<Instance>()) {
    const bool stays = room::layer_of(thing) != 0 || std::ranges::binary_search(made_by_the_room, thing.id());
    if (has_own_records(thing) || (stays && has_no_list_of_its_own(thing))) things.push_back(&thing);
  }
  std::ranges::reverse(things);
  room_plan::note(things);
}

void write_placed_things(Record& snapshot) {
  List gone, come;
  std::vector<Record::Member> changed;
  const auto add = [&](const Instance* thing) {
    if (thing && has_no_list_of_its_own(*thing)) come.push_back(record_of(*thing));
  };
  for (const Planned& planned : room_plan::all()) {
    if (SavedType::of(*planned.type).kind) continue;
    if (stands_as_it_stood(planned)) {
      if (Record changes = room_plan::changes(*planned.thing.instance(), &planned); !changes.empty())
        changed.emplace_back(std::to_string(planned.number), std::make_shared<Record>(std::move(changes)));
      continue;
    }
    gone.push_back(Value::record(
        {{"type", planned.type->name()}, {"x", planned.x}, {"y", planned.y}, {"plan", planned.number}}));
    add(planned.thing.instance());
  }
  for (const InstanceRef& thing : since_then) add(thing.instance());
  snapshot["gone_data"] = Value::list(std::move(gone));
  snapshot["come_data"] = Value::list(std::move(come));
  snapshot["changed_data"] = Value::record(std::move(changed));
}

void read_placed_things(const Record& snapshot) {
  take_away(snapshot.list("gone_data"));
  for (const Value& entry : snapshot.list("come_data"))
    if (const Record* record = entry.as_record()) make_again(*record);
  if (const Record* changed = snapshot.get("changed_data").as_record())
    for (const auto& [number, changes] : *changed)
      if (const Record* record = changes.as_record()) change(number, *record);
}
