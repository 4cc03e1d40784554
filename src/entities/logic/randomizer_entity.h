#pragma once

#include "entities/core/relay_entity.h"
#include "entities/targets.h"
#include "runtime/numbers.h"

// Sets off one of many, drawn as it fires. Once only, unless e_refresh says otherwise.
class RandomizerEntity : public RelayEntity {
  OBJECT(RandomizerEntity, "ent_randomizer", RelayEntity)
  SHARED_FIELDS(activation, sorting, timers)
  VARIABLES(std::string, e_targ, 11, "")

  RandomizerEntity() { e_refresh = -1; }

 protected:
  void entity_dojob() override {
    std::vector<const std::string*> candidates;
    for (const std::string& target : e_targ)
      if (!target.empty()) candidates.push_back(&target);
    if (!candidates.empty()) entity_target_activation(*this, *chance::choose(candidates));
  }

  void fire() override {
    entity_dojob();
    Super::fire();
  }
};
