#include "newcore/character/character_fov.h"

#include <cmath>

#include "newcore/character/character_file.h"
#include "newcore/character/character_object.h"
#include "newcore/character/line_of_sight.h"
#include "runtime/instances.h"

std::vector<CharacterObject*> CharacterFOV::get_instances_in_fov() const {
  std::vector<CharacterObject*> seen;
  for (CharacterObject& other : all<CharacterObject>())
    if (sees(other)) seen.push_back(&other);
  return seen;
}

bool CharacterFOV::find_instance_in_fov(CharacterObject* other) const { return other && sees(*other); }

bool CharacterFOV::sees(CharacterObject& other) const {
  if (&other == &character_) return false;
  if (distance_between(character_.x, character_.y, other.x, other.y) > config_.sight_distance) return false;
  const double direction = direction_to(character_.x, character_.y, other.x, other.y);
  return std::abs(angle_difference(direction, character_.direction)) <= config_.fov &&
         nothing_between(character_, other, config_.eye_height);
}
