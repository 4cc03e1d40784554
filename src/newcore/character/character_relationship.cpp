#include "newcore/character/character_relationship.h"

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"

void CharacterRelationship::set_relationship(std::string_view name_or_group, double value) {
  (*relationship_)[name_or_group] = clamped(value, -1, 1);
}

double CharacterRelationship::get_relationship(CharacterObject& other) const {
  if (const Value* known = relationship_->find(other.name)) return known->number();
  const CharacterBody* body = other.body();
  return body ? relationship_->get(body->config.group).number() : 0;
}
