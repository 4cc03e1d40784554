#pragma once

#include "entities/core/usable_entity.h"

// Breaks once, with its animation and its sound, and fires its target. A class for its kinds to share, not an object
// type of its own.
class BreakingEntity : public UsableEntity {
 public:
  bool e_term_break = false;

  BreakingEntity();
  void step() override;

 protected:
  static void breaking(ObjectType& type) { VariableDeclaration(type, "e_term_break", &BreakingEntity::e_term_break); }
  void on_activate() override;
};
