#pragma once

#include "entities/core/relay_entity.h"
#include "entities/targets.h"

// Sets off many at once, one after another.
class MultimanagerEntity : public RelayEntity {
  OBJECT(MultimanagerEntity, "ent_multimanager", RelayEntity)
  SHARED_FIELDS(activation, sorting, timers)
  VARIABLES(std::string, e_targ, 11, "")  // before e_target

 protected:
  void entity_dojob() override {
    for (const std::string& target : e_targ)
      if (!target.empty()) entity_target_activation(*this, target);
  }

  void fire() override {
    entity_dojob();
    Super::fire();
  }
};
