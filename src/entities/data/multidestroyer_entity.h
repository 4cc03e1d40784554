#pragma once

#include "entities/data/destroying_entity.h"

// A destroyer of up to twelve names: e_destroy_target, then e_destroy_target0 to e_destroy_target10.
class MultidestroyerEntity : public DestroyingEntity {
  OBJECT(MultidestroyerEntity, "ent_multidestroyer", DestroyingEntity)
  SHARED_FIELDS(firing, delay_timer, sorting, one_shot, destroying)

  std::array<std::string, 11> numbered_targets;
  static inline const VariableDeclaration numbered_declared_{type(), "e_destroy_target", &Self::numbered_targets};

  void step() override;

 protected:
  void entity_dojob() override;
  void destroy_targets() override;
};
