#include "save/snapshot.h"

#include <algorithm>
#include <map>

#include "runtime/declared_variables.h"
#include "runtime/dialog.h"
#include "runtime/error.h"
#include "runtime/variables.h"
#include "save/lookups.h"
#include "save/room_plan.h"
#include "save/saved_type.h"
#include "save/saved_value.h"

namespace {

using Member = SavedType::Member;

Value read_variable(const Instance& thing, const Member& member) {
  const SnapshotKey& key = *member.key;
  Value value = member.declared ? variables::read(thing, *member.declared) : thing.get(key.variable);
  if (key.index < 0) return saved_value(std::move(value));
  const List* list = value.as_list();
  const auto index = static_cast<std::size_t>(key.index);
  return list && index < list->size() ? saved_value((*list)[index]) : Value();
}

void write_variable(Instance& thing, const Member& member, const Value& value) {
  if (member.key->index >= 0)
    variables::write(thing, member.key->variable, value, member.key->index);
  else if (member.declared)
    variables::write(thing, *member.declared, value);
  else
    thing.set(member.key->variable, value);
}

Value record_of(const Instance& thing, const SavedType& type) {
  std::vector<Record::Member> members;  // thousands of them: nothing is looked for or copied
  members.reserve(3 + type.members.size());
  if (type.kind->with_type) members.emplace_back("type", thing.object_type().name());
  members.emplace_back("x", saved_value(thing.x()));
  members.emplace_back("y", saved_value(thing.y()));
  for (const Member& member : type.members) members.emplace_back(member.key->name, read_variable(thing, member));
  return Value::record(std::move(members));
}

// The oldest first.
std::vector<std::int64_t> everybody(const std::vector<SnapshotKind>& kinds) {
  std::vector<std::int64_t> ids;
  for (const SnapshotKind& kind : kinds)
    if (kind.type)
      for (const Instance& thing : all(*kind.type)) ids.push_back(thing.id());
  std::ranges::sort(ids);
  ids.erase(std::ranges::unique(ids).begin(), ids.end());
  return ids;
}

// Finds the members of a record one after the other, as they were written.
class Members {
 public:
  explicit Members(const Record& record) : record_(record) {}
  const Value* find(std::string_view name) {
    if (next_ < record_.size() && record_.begin()[static_cast<std::ptrdiff_t>(next_)].first == name)
      return &record_.begin()[static_cast<std::ptrdiff_t>(next_++)].second;
    return record_.find(name);
  }

 private:
  const Record& record_;
  std::size_t next_ = 0;
};

// One of a file's records.
struct Saved {
  const SnapshotKind* kind;
  const Record* record;
  const ObjectType* type;
  double x, y;
  const Planned* planned;
  const Record* also;
  double age;
};

class SnapshotReader {
 public:
  SnapshotReader(const Record& snapshot, SaveOrigin origin)
      : snapshot_(snapshot), further_(snapshot.get("further").as_record()), origin_(origin) {}

  // From the last record to the first, so that the newest is the newest.
  bool gather(const SnapshotKind& kind) {
    const int count = struct_get_protected(snapshot_, kind.name + "_num", 0).whole();
    if (count <= 0) return true;
    if (!kind.type) {
      debug::log("This build knows no " + kind.name + ": " + std::to_string(count) + " are left out.");
      return true;
    }
    const Value* data = snapshot_.find(kind.name + "_data");
    if (origin_ == SaveOrigin::other_build && (!data || !data->defined() || *data == Value(-1))) return false;
    const List* records = data ? data->as_list() : nullptr;
    if (!records || static_cast<std::size_t>(count) > records->size())
      throw Error("\"" + kind.name + "_data\" has fewer than " + std::to_string(count) + " records");
    const Further further(further_, kind);
    for (auto i = static_cast<std::size_t>(count); i-- > 0;) {
      const Record* record = (*records)[i].as_record();
      if (!record) throw Error("\"" + kind.name + "_data\" holds something that is no record");
      add(kind, *record, further, i);
    }
    return true;
  }

  void make(Ages ages) {
    if (ages == Ages::matter) std::ranges::stable_sort(saved_, {}, &Saved::age);
    for (const Saved& one : saved_) make_again(one);
    for (const auto& [type, example] : examples_) example->destroy();
  }

 private:
  // What a file tells of a kind beside its records.
  struct Further {
    const Record* lists;
    Further(const Record* all, const SnapshotKind& kind) : lists(all ? all->get(kind.name).as_record() : nullptr) {}
    const Value& of(std::string_view list, std::size_t thing) const {
      static const Value nothing;
      const List* values = lists ? lists->get(list).as_list() : nullptr;
      return values && thing < values->size() ? (*values)[thing] : nothing;
    }
  };

  void add(const SnapshotKind& kind, const Record& record, const Further& further, std::size_t i) {
    Members members(record);
    const ObjectType& type = type_of(kind, members);
    const double x = coordinate(kind, members, "x"), y = coordinate(kind, members, "y");
    if (origin_ == SaveOrigin::this_build)
      for (const Member& member : SavedType::of(type).members)
        if (!members.find(member.key->name) && !member.key->may_be_missing) throw lack_of(kind, member.key->name);
    const Planned* planned = room_plan::numbered(further.of("plan", i));
    if (planned && planned->type != &type) planned = nullptr;
    saved_.push_back({&kind, &record, &type, x, y, planned, further.of("also", i).as_record(),
                      further.of("age", i).number()});
  }

  // First what its plan has given it, then what the file says.
  void make_again(const Saved& saved) {
    Instance& thing = create(*saved.type, saved.x, saved.y, 0);
    if (saved.planned) room_plan::hand_on(*saved.planned, thing);
    if (saved.also) room_plan::apply(thing, *saved.also);
    Members members(*saved.record);
    for (const char* known : {"type", "x", "y"}) members.find(known);
    for (const Member& member : SavedType::of(thing.object_type()).members) {
      const Value* value = members.find(member.key->name);
      if (value && value->defined())
        write_variable(thing, member, *value);
      else if (origin_ == SaveOrigin::other_build && !saved.planned)
        take_from(example_of(*saved.kind), thing, member);
    }
    if (saved.kind->settle) saved.kind->settle(thing);
  }

  // What the example lacks, or no file could tell, such as "never", stays as it was made.
  static void take_from(const Instance& example, Instance& thing, const Member& member) {
    if (member.declared && example.object_type().variable(member.declared->name) != member.declared) return;
    if (const Value usual = read_variable(example, member); usual.defined()) write_variable(thing, member, usual);
  }

  static const ObjectType& type_of(const SnapshotKind& kind, Members& members) {
    if (!kind.with_type) return *kind.type;
    const Value* saved = members.find("type");
    const std::string name = saved ? saved->as_text() : "";
    if (const ObjectType* type = ObjectType::named(name)) return *type;
    throw Error("A record of \"" + kind.name + "_data\" names an unknown type: \"" + name + "\"");
  }

  double coordinate(const SnapshotKind& kind, Members& members, const char* name) const {
    const Value* saved = members.find(name);
    if (!saved && origin_ == SaveOrigin::this_build) throw lack_of(kind, name);
    return saved ? saved->number() : 0;
  }

  static Error lack_of(const SnapshotKind& kind, const std::string& key) {
    return Error("A record of \"" + kind.name + "_data\" lacks \"" + key + "\"");
  }

  // A new one, for whatever a record of another build lacks.
  const Instance& example_of(const SnapshotKind& kind) {
    Instance*& example = examples_[kind.type];
    if (!example) example = &create(*kind.type, 0, 0, 0);
    return *example;
  }

  const Record& snapshot_;
  const Record* further_;
  SaveOrigin origin_;
  std::vector<Saved> saved_;
  std::map<const ObjectType*, Instance*> examples_;
};

}  // namespace

void write_kinds(Record& snapshot, const std::vector<SnapshotKind>& kinds, Ages ages) {
  const std::vector<std::int64_t> by_age = ages == Ages::matter ? everybody(kinds) : std::vector<std::int64_t>();
  Value further = Value::record();
  for (const SnapshotKind& kind : kinds) {
    List records, plan, also, age;
    const auto write = [&](const Instance& thing) {
      records.push_back(record_of(thing, SavedType::of(thing.object_type())));
      const Planned* planned = room_plan::of(thing);
      plan.push_back(planned ? planned->number : 0);
      if (ages == Ages::matter) age.push_back(std::ranges::lower_bound(by_age, thing.id()) - by_age.begin());
      if (kind.begins_anew) return;
      if (Record changes = room_plan::changes(thing, planned); !changes.empty()) {
        also.resize(records.size());
        also.back() = std::make_shared<Record>(std::move(changes));
      }
    };
    if (kind.type)
      for (const Instance& thing : all(*kind.type))
        if (!kind.left_out || !kind.left_out(thing)) write(thing);
    if (!records.empty()) {
      Record& lists = *((*further.as_record())[kind.name] = Value::record()).as_record();
      for (auto& [name, list] : {std::pair<const char*, List&>{"plan", plan}, {"also", also}, {"age", age}})
        if (!list.empty()) lists[name] = Value::list(std::move(list));
    }
    snapshot[kind.name + "_num"] = records.size();
    snapshot[kind.name + "_data"] = Value::list(std::move(records));
  }
  snapshot["further"] = std::move(further);
}

bool read_kinds(const Record& snapshot, const std::vector<SnapshotKind>& kinds, SaveOrigin origin, Ages ages,
                void (*clear_room)()) {
  SnapshotReader reader(snapshot, origin);
  for (const SnapshotKind& kind : kinds)
    if (!reader.gather(kind)) return false;
  clear_room();
  reader.make(ages);
  return true;
}
