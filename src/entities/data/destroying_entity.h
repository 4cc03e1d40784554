#pragma once

#include "core/globals_game.h"
#include "entities/core/job_entity.h"
#include "entities/targets.h"

// Removes others by name, then fires its target. A class for its kinds to share, not an object type of its own.
class DestroyingEntity : public JobEntity {
 public:
  std::string e_destroy_target;
  bool e_destroy_self = false;  // it goes as well, once it has fired

  void initialize() override { external_audio.setup(0, x, y); }

  void step() override {
    JobEntity::step();
    if (!global::game_freeze && e_term_destroy && e_destroy_self) retire();
  }

 protected:
  static void destroying(ObjectType& type) {
    VariableDeclaration(type, "e_destroy_target", &DestroyingEntity::e_destroy_target);
    VariableDeclaration(type, "e_destroy_self", &DestroyingEntity::e_destroy_self);
  }

  void entity_dojob() override {
    e_term_destroy = false;
    destroy_targets();
    begin_firing();
  }

  virtual void destroy_targets() { entity_target_destroy(*this, e_destroy_target); }

  void fire() override {
    JobEntity::fire();
    e_term_destroy = true;
  }

  bool e_term_destroy = false;  // it has fired
};
