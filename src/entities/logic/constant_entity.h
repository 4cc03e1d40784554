#pragma once

#include "entities/core/job_entity.h"

// Writes a value of its own, or one of the game's constants by name, into a variable.
class ConstantEntity : public JobEntity {
  OBJECT(ConstantEntity, "ent_constant", JobEntity)
  SHARED_FIELDS(sorting, output, indices, one_shot)
  VARIABLE(Value, e_input, 0)
  VARIABLE(std::string, e_constant, "")

 protected:
  void entity_dojob() override;
};
