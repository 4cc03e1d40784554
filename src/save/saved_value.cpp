#include "save/saved_value.h"

#include <cmath>

namespace {

constexpr int deepest = 64;

Value copied(Value value, int depth) {
  switch (value.kind()) {
    case Value::Kind::number: return std::isfinite(value.number()) ? value : Value();
    case Value::Kind::instance:
    case Value::Kind::operation: return -4;
    case Value::Kind::asset: return value.asset().name();
    case Value::Kind::list: {
      if (depth == deepest) return {};
      List copy;
      for (const Value& element : *value.as_list()) copy.push_back(copied(element, depth + 1));
      return Value::list(std::move(copy));
    }
    case Value::Kind::record: {
      if (depth == deepest) return {};
      Value copy = Value::record();
      for (const auto& [name, member] : *value.as_record()) (*copy.as_record())[name] = copied(member, depth + 1);
      return copy;
    }
    default: return value;
  }
}

}  // namespace

Value saved_value(Value value) { return copied(std::move(value), 0); }
