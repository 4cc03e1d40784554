#pragma once

#include "entities/core/job_entity.h"

// Compares two numbers or texts and writes true or false into a variable.
class ComparatorEntity : public JobEntity {
  OBJECT(ComparatorEntity, "ent_comparator", JobEntity)
  SHARED_FIELDS(sorting, output, indices, one_shot, result)
  VARIABLE(Value, e_input_a, 0)
  VARIABLE(Value, e_input_b, 0)
  VARIABLE(int, e_compare_type, 0)  // a = b, <, >, <=, >=, not =; both true, either, only one; a is false

 protected:
  void entity_dojob() override;
};
