#include "entities/data/writing_entity.h"

#include "entities/core/programming.h"

void WritingEntity::entity_dojob() {
  write();
  if (!cooling()) begin_firing();
}

void WritingEntity::assign(const std::string& target, const std::string& parameter, const Value& value,
                           const std::string& text) {
  if (!target.empty() && !parameter.empty())
    entity_target_programmation(*this, target, parameter, text.empty() ? value : Value(text));
}
