#include "entities/logic/randomizer_entity.h"

#include "entities/targets.h"
#include "runtime/numbers.h"

void RandomizerEntity::entity_dojob() {
  std::vector<const std::string*> candidates;
  for (const std::string& target : e_targ)
    if (!target.empty()) candidates.push_back(&target);
  if (!candidates.empty()) entity_target_activation(*this, *chance::choose(candidates));
}

void RandomizerEntity::fire() {
  entity_dojob();
  Super::fire();
}
