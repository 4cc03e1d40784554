#pragma once

#include <array>
#include <string_view>
#include <vector>

#include "runtime/instance.h"
#include "save/snapshot.h"

// What saves tell of the things of a type, looked up once for all of them. The records of its kind name some of their
// variables. The rest is told only where it isn't as the room's plan had it.

// Place and motion in the frame before are nobody's look, and what outlives its room is no part of it.
struct Look {
  std::string_view name;
  double (*read)(const Instance&);  // pictures by their keys
  void (*write)(Instance&, double);
};
inline constexpr std::size_t look_count = 17;
extern const std::array<Look, look_count> all_looks;

struct SavedType {
  struct Member {
    const SnapshotKey* key;
    const DeclaredVariable* declared;  // null: one that every instance has
  };

  const SnapshotKind* kind = nullptr;  // null: furniture and the like have no records of their own
  std::vector<Member> members;         // of its record

  std::vector<std::size_t> looks;  // the numbers of the others
  std::vector<const DeclaredVariable*> variables;

  static const SavedType& of(const ObjectType& type);
};
