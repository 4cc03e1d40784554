#pragma once

#include "entities/core/relay_entity.h"

// Sets off one of many, drawn as it fires. Once only, unless e_refresh says otherwise.
class RandomizerEntity : public RelayEntity {
  OBJECT(RandomizerEntity, "ent_randomizer", RelayEntity)
  SHARED_FIELDS(activation, sorting, timers)
  VARIABLES(std::string, e_targ, 11, "")

  RandomizerEntity() { e_refresh = -1; }

 protected:
  void entity_dojob() override;
  void fire() override;
};
