#pragma once

#include "entities/core/relay_entity.h"

// Sets off many at once, one after another.
class MultimanagerEntity : public RelayEntity {
  OBJECT(MultimanagerEntity, "ent_multimanager", RelayEntity)
  SHARED_FIELDS(activation, sorting, timers)
  VARIABLES(std::string, e_targ, 11, "")  // before e_target

 protected:
  void entity_dojob() override;
  void fire() override;
};
