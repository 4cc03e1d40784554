#include "entities/data/multidestroyer_entity.h"

#include "core/globals_game.h"
#include "entities/targets.h"

// Each job counts as a call of its own, so that an activation counts twice.
void MultidestroyerEntity::entity_dojob() {
  if (accept_call()) Super::entity_dojob();
}

void MultidestroyerEntity::destroy_targets() {
  Super::destroy_targets();
  for (const std::string& target : numbered_targets)
    if (!target.empty()) entity_target_destroy(*this, target);
}

// Told to go only later, it stays until it fires again.
void MultidestroyerEntity::step() {
  Super::step();
  if (!global::game_freeze) e_term_destroy = false;
}
