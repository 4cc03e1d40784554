#include "custommap/tiled_properties.h"

#include <cmath>

#include "runtime/instance.h"
#include "runtime/json.h"

namespace {

struct StrangeKind {
  std::string_view mark;
  bool& found;
};
const StrangeKind pointer{"!!!POINTER!!!", global::gm_to_tiled_dump_pointer_found},
    array{"!!!ARRAY!!!", global::gm_to_tiled_dump_array_found},
    undefined{"!!!UNDEFINED!!!", global::gm_to_tiled_dump_undefined_found},
    infinity{"!!!INFINITY!!!", global::gm_to_tiled_dump_infinity_found},
    record{"!!!STRUCT!!!", global::gm_to_tiled_dump_struct_found},
    method{"!!!METHOD!!!", global::gm_to_tiled_dump_method_found},
    unknown{"!!!UNKNOWN!!!", global::gm_to_tiled_dump_unknown_found},
    not_a_number{"!!!NAN!!!", global::gm_to_tiled_dump_nan_found};

// Null for what a map can carry.
const StrangeKind* strange_kind(const Value& value) {
  switch (value.kind()) {
    case Value::Kind::instance: return &pointer;
    case Value::Kind::list: return &array;
    case Value::Kind::undefined: return &undefined;
    case Value::Kind::record: return &record;
    case Value::Kind::operation: return &method;
    case Value::Kind::number:
      return std::isinf(value.number()) ? &infinity : std::isnan(value.number()) ? &not_a_number : nullptr;
    case Value::Kind::asset:  // those made at run time have no name
      return value.asset() && value.asset().name().empty() ? &unknown : nullptr;
    case Value::Kind::flag:
    case Value::Kind::text: return nullptr;
  }
  return nullptr;
}

std::string readable(const Value& value) {
  switch (value.kind()) {
    case Value::Kind::instance: {
      const Instance* instance = value.instance().instance();
      return instance ? instance->object_type().name() + " " + std::to_string(instance->id()) : "noone";
    }
    case Value::Kind::undefined: return "undefined";
    case Value::Kind::operation: return "method";
    case Value::Kind::number: return std::isnan(value.number()) ? "nan" : value.number() > 0 ? "inf" : "-inf";
    default: return json::write(value);
  }
}

std::string_view type_of(const Value& value) {
  if (value.is(Value::Kind::flag)) return "bool";
  if (!value.is(Value::Kind::number)) return "string";
  return value.number() == std::trunc(value.number()) ? "int" : "float";
}

}  // namespace

Value get_array_of_properties(const variables::Holder& source, const std::vector<std::string>& names) {
  List properties;
  properties.reserve(names.size());
  for (const std::string& name : names) {
    Value value = source.get(name);
    std::string marked = name;
    if (const StrangeKind* strange = strange_kind(value)) {
      if (global::gm_to_tiled_dump_all_non_json_rejected) continue;
      marked += strange->mark;
      value = readable(value);
      strange->found = true;
    }
    std::vector<Record::Member> members;  // thousands of them: nothing is copied
    members.reserve(3);
    members.emplace_back("name", std::move(marked));
    members.emplace_back("type", type_of(value));
    members.emplace_back("value", std::move(value));
    properties.push_back(Value::record(std::move(members)));
  }
  return Value::list(std::move(properties));
}
