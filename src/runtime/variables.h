#pragma once

#include <string_view>

#include "runtime/value.h"

class Instance;

// Reads and writes what a map or a console line names: a variable of an instance or a global, a member of a
// record in it ("torch.is_destroyed"), and an element of a list by one or two indices.
namespace variables {

// An instance, a record, or all globals.
class Holder {
 public:
  static Holder globals() { return Holder(); }
  Holder(Instance& instance) : instance_(&instance) {}
  Holder(Record& record) : record_(&record) {}

  Value get(std::string_view name) const;
  void set(std::string_view name, const Value& value) const;
  bool has(std::string_view name) const;
  bool writable(std::string_view name) const;
  const Record* record() const { return record_; }  // null for the others

 private:
  Holder() = default;
  Instance* instance_ = nullptr;
  Record* record_ = nullptr;
};

Value own_copy(const Value& value);  // with lists and records of its own

bool global_takes_any_kind(std::string_view name);  // one that is declared as a Value, or by nobody

inline constexpr int no_index = -1;
inline constexpr int largest_index = 100000;

enum class Outcome {
  done,
  no_middle,      // a part of the path before the last doesn't exist or holds nothing
  bad_index,      // beyond the largest
  endless,        // the list or record would hold itself, or others without end
};

struct Found {
  Value value;  // undefined when there is none
  bool exists = false;
};

Found read(Holder holder, std::string_view path, int index1 = no_index, int index2 = no_index);

// Makes a missing last variable. Lists are written in place and grow; gaps become 0.
Outcome write(Holder holder, std::string_view path, const Value& value, int index1 = no_index,
              int index2 = no_index);

}  // namespace variables
