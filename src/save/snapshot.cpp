#include "save/snapshot.h"

#include "core/saves_keep.h"
#include "runtime/dialog.h"
#include "runtime/error.h"
#include "runtime/variables.h"
#include "save/lookups.h"
#include "save/saved_value.h"

namespace {

Value read_variable(const Instance& thing, const SnapshotKey& key) {
  Value value = thing.get(key.variable);
  if (key.index < 0) return saved_value(value);
  const List* list = value.as_list();
  const auto index = static_cast<std::size_t>(key.index);
  return list && index < list->size() ? saved_value((*list)[index]) : Value();
}

Value record_of(const Instance& thing, const SnapshotKind& kind) {
  Value saved = Value::record();
  Record& record = *saved.as_record();
  const std::vector<std::string>& kept = kept_in_saves(thing.object_type());
  record.reserve(3 + kind.keys.size() + kept.size());
  if (kind.with_type) record["type"] = thing.object_type().name();
  record["x"] = saved_value(thing.x());
  record["y"] = saved_value(thing.y());
  for (const SnapshotKey& key : kind.keys)
    if (!key.only || key.only == &thing.object_type()) record[key.name] = read_variable(thing, key);
  for (const std::string& name : kept) record[name] = saved_value(thing.get(name));
  return saved;
}

class KindReader {
 public:
  KindReader(const SnapshotKind& kind, SaveOrigin origin) : kind_(kind) {
    if (origin == SaveOrigin::other_build) reference_ = &create(*kind.type, 0, 0, 0);
  }

  // False where an old build had no list yet.
  bool read(int count, const Value& data) const {
    if (count > 0 && reference_ && data == Value(-1)) return false;
    visit(count, data, [this](const Record& record) { make_again(record); });
    return true;
  }

  void check(int count, const Value& data) const {
    visit(count, data, [this](const Record& record) {
      const ObjectType& type = type_of(record);
      for (const char* name : {"x", "y"}) coordinate(record, name);
      for (const SnapshotKey& key : kind_.keys)
        if (!key.only || key.only == &type) value_of(record, key);
    });
  }

  void finish() {
    if (reference_) reference_->destroy();
  }

 private:
  template <class Visitor>
  void visit(int count, const Value& data, Visitor visitor) const {
    if (count <= 0) return;
    const List* records = data.as_list();
    if (!records || static_cast<std::size_t>(count) > records->size())
      throw Error("\"" + kind_.name + "_data\" has fewer than " + std::to_string(count) + " records");
    for (int i = count - 1; i >= 0; --i) {
      const Record* record = (*records)[static_cast<std::size_t>(i)].as_record();
      if (!record) throw Error("\"" + kind_.name + "_data\" holds something that is no record");
      visitor(*record);
    }
  }

  void make_again(const Record& record) const {
    const ObjectType& type = type_of(record);
    const double x = coordinate(record, "x"), y = coordinate(record, "y");
    Instance& thing = create(type, x, y, 0);
    for (const SnapshotKey& key : kind_.keys) {
      if (key.only && key.only != &thing.object_type()) continue;
      const Value value = value_of(record, key);
      if (!value.defined()) continue;  // it stays as it was created
      if (key.index < 0)
        thing.set(key.variable, value);
      else
        variables::write(thing, key.variable, value, key.index);
    }
    for (const std::string& name : kept_in_saves(thing.object_type()))
      if (const Value* kept = record.find(name); kept && kept->defined()) thing.set(name, *kept);
    if (kind_.settle) kind_.settle(thing);
  }

  const ObjectType& type_of(const Record& record) const {
    if (!kind_.with_type) return *kind_.type;
    const std::string& name = record.get("type").as_text();
    if (const ObjectType* type = ObjectType::named(name)) return *type;
    throw Error("A record of \"" + kind_.name + "_data\" names an unknown type: \"" + name + "\"");
  }

  double coordinate(const Record& record, const char* name) const {
    const Value* saved = record.find(name);
    if (!saved && !reference_) throw lack_of(name);
    return saved ? saved->number() : 0;
  }

  // What no file can hold was written as nothing.
  Value value_of(const Record& record, const SnapshotKey& key) const {
    const Value* saved = record.find(key.name);
    if (saved && (saved->defined() || !reference_)) return *saved;
    if (reference_) return read_variable(*reference_, key);
    if (key.may_be_missing) return {};
    throw lack_of(key.name);
  }

  Error lack_of(const std::string& key) const {
    return Error("A record of \"" + kind_.name + "_data\" lacks \"" + key + "\"");
  }

  const SnapshotKind& kind_;
  Instance* reference_ = nullptr;  // a new one, for whatever a record of another build lacks
};

}  // namespace

void write_kind(Record& snapshot, const SnapshotKind& kind) {
  List records;
  if (kind.type) {
    for (const Instance& thing : all(*kind.type))
      if (!kind.left_out || !kind.left_out(thing)) records.push_back(record_of(thing, kind));
  }
  snapshot[kind.name + "_num"] = records.size();
  snapshot[kind.name + "_data"] = Value::list(std::move(records));
}

static int count_of(const Record& snapshot, const SnapshotKind& kind) {
  return struct_get_protected(snapshot, kind.name + "_num", 0).whole();
}
static Value data_of(const Record& snapshot, const SnapshotKind& kind) {
  return struct_get_protected(snapshot, kind.name + "_data", -1);
}

void check_kind(const Record& snapshot, const SnapshotKind& kind) {
  if (kind.type) KindReader(kind, SaveOrigin::this_build).check(count_of(snapshot, kind), data_of(snapshot, kind));
}

bool read_kind(const Record& snapshot, const SnapshotKind& kind, SaveOrigin origin) {
  const int count = count_of(snapshot, kind);
  if (!kind.type) {
    if (count > 0) debug::log("This build knows no " + kind.name + ": " + std::to_string(count) + " are left out.");
    return true;
  }
  KindReader reader(kind, origin);
  if (!reader.read(count, data_of(snapshot, kind))) return false;
  reader.finish();
  return true;
}
