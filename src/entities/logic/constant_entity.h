#pragma once

#include "core/message_box.h"
#include "core/read_only_constants.h"
#include "entities/core/job_entity.h"
#include "entities/core/programming.h"

// Writes a value of its own, or one of the game's constants by name, into a variable.
class ConstantEntity : public JobEntity {
  OBJECT(ConstantEntity, "ent_constant", JobEntity)
  SHARED_FIELDS(sorting, output, indices, one_shot)
  VARIABLE(Value, e_input, 0)
  VARIABLE(std::string, e_constant, "")

 protected:
  void entity_dojob() override {
    if (e_output_parm.empty() || e_output_target.empty()) return;
    if (e_constant.empty()) return write_output(*this, e_input);
    const Record* constants = global::read_only_constants.as_record();
    if (const Value* value = constants ? constants->find(e_constant) : nullptr) return write_output(*this, *value);
    report_recoverable_fault("ERROR! There is no constant with name " + e_constant +
                             ", please check 'e_constant' property of the ent_constant on x=" + text_of(x) +
                             " and y=" + text_of(y) + "!");
  }
};
