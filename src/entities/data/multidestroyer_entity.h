#pragma once

#include "core/globals_game.h"
#include "entities/data/destroying_entity.h"
#include "entities/targets.h"

// A destroyer of up to twelve names: e_destroy_target, then e_destroy_target0 to e_destroy_target10.
class MultidestroyerEntity : public DestroyingEntity {
  OBJECT(MultidestroyerEntity, "ent_multidestroyer", DestroyingEntity)
  SHARED_FIELDS(firing, delay_timer, sorting, one_shot, destroying)

  std::array<std::string, 11> numbered_targets;
  static inline const VariableDeclaration numbered_declared_{type(), "e_destroy_target", &Self::numbered_targets};

  // Told to go only later, it stays until it fires again.
  void step() override {
    Super::step();
    if (!global::game_freeze) e_term_destroy = false;
  }

 protected:
  // Each job counts as a call of its own, so that an activation counts twice.
  void entity_dojob() override {
    if (accept_call()) Super::entity_dojob();
  }

  void destroy_targets() override {
    Super::destroy_targets();
    for (const std::string& target : numbered_targets)
      if (!target.empty()) entity_target_destroy(*this, target);
  }
};
