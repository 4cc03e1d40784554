#pragma once

#include <string_view>

#include "runtime/value.h"

class CharacterObject;

// How a character feels about others: 1 is a friend, -1 a foe. All characters of one file feel the same.
class CharacterRelationship {
 public:
  explicit CharacterRelationship(RecordRef relationship) : relationship_(std::move(relationship)) {}

  void set_relationship(std::string_view name_or_group, double value);
  double get_relationship(CharacterObject& other) const;  // 0 for strangers

 private:
  const RecordRef relationship_;
};
