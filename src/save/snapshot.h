#pragma once

#include <functional>
#include <string>
#include <vector>

#include "runtime/instances.h"

// A room's snapshot lists what is in it by kinds: "key_num" is how many keys there are, and "key_data" has a record of
// each. What a record holds is told once, for the writer and for all readers.

struct SnapshotKey {
  std::string name;
  std::string variable = name;
  int index = -1;                    // of the element, if the variable is a list
  const ObjectType* only = nullptr;  // things of exactly this type have it, others of their kind don't
  bool may_be_missing = false;       // also in files of this build
};

struct SnapshotKind {
  std::string name;
  const ObjectType* type;  // with all that derive from it; null: this build has no such type
  std::vector<SnapshotKey> keys;
  bool with_type = false;  // each comes back as what it was; else all come back as `type`
  std::function<bool(const Instance&)> left_out = {};
  std::function<void(Instance&)> settle = {};  // once its variables are back
};

// How a file is read. One of another build may lack any key: the variable then has the value of a newly made thing.
enum class SaveOrigin { this_build, other_build };

void write_kind(Record& snapshot, const SnapshotKind& kind);

// Makes the things again, from the last record to the first, so that the newest is the newest. False when another
// build's file has no list for them; whatever else is missing or wrong is an error.
void check_kind(const Record& snapshot, const SnapshotKind& kind);  // raises those errors and changes nothing
bool read_kind(const Record& snapshot, const SnapshotKind& kind, SaveOrigin origin);
