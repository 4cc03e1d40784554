#include "entities/data/destroying_entity.h"

#include "core/globals_game.h"
#include "entities/targets.h"

void DestroyingEntity::destroying(ObjectType& type) {
  VariableDeclaration(type, "e_destroy_target", &DestroyingEntity::e_destroy_target);
  VariableDeclaration(type, "e_destroy_self", &DestroyingEntity::e_destroy_self);
}

void DestroyingEntity::entity_dojob() {
  e_term_destroy = false;
  destroy_targets();
  begin_firing();
}

void DestroyingEntity::destroy_targets() { entity_target_destroy(*this, e_destroy_target); }

void DestroyingEntity::fire() {
  JobEntity::fire();
  e_term_destroy = true;
}

void DestroyingEntity::step() {
  JobEntity::step();
  if (!global::game_freeze && e_term_destroy && e_destroy_self) retire();
}
