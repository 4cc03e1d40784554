#include "entities/logic/multimanager_entity.h"

#include "entities/targets.h"

void MultimanagerEntity::entity_dojob() {
  for (const std::string& target : e_targ)
    if (!target.empty()) entity_target_activation(*this, target);
}

void MultimanagerEntity::fire() {
  entity_dojob();
  Super::fire();
}
