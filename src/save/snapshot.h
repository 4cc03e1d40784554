#pragma once

#include <functional>
#include <string>
#include <vector>

#include "runtime/instances.h"

// A room's snapshot lists what is in it by kinds: "key_num" is how many keys there are, and "key_data" has a record of
// each. What a record holds is told once, for the writer and for all readers.
//
// "further" tells by kind what no record does, in lists of the same length: "plan" the number of each in the room's
// plan (save/room_plan.h), 0 for who came later; "also" what else has changed; "age" how many of all the kinds are older.
// Any of it may be missing.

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
  bool begins_anew = false;  // but for what its record tells
};

// How a file is read. One of another build may lack any key: the variable then has the value of a newly made thing.
enum class SaveOrigin { this_build, other_build };

// Whether the things of all kinds come back in the order in which they were made. Otherwise the kinds follow one another,
// and only within each the newest is the newest.
enum class Ages { matter, of_no_matter };

void write_kinds(Record& snapshot, const std::vector<SnapshotKind>& kinds, Ages ages);

// Makes the things again, once `clear_room` has removed those that are there. Whatever is missing or wrong is an error,
// and nothing has been removed. False when another build's file has no list for a kind.
bool read_kinds(const Record& snapshot, const std::vector<SnapshotKind>& kinds, SaveOrigin origin, Ages ages,
                void (*clear_room)());
