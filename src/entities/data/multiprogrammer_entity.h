#pragma once

#include "entities/data/writing_entity.h"

// A programmer of up to twelve values: first the one without a number, then e_prog_target0, e_prog_parm0 … to 10.
class MultiprogrammerEntity : public WritingEntity {
  OBJECT(MultiprogrammerEntity, "ent_multiprogrammer", WritingEntity)
  SHARED_FIELDS(activation, one_shot, sorting, indices, timers)
  VARIABLE(std::string, e_prog_target, "")
  VARIABLE(std::string, e_prog_parm, "")
  VARIABLE(Value, e_prog_value, 0)
  VARIABLE(std::string, e_prog_string, "")

  std::array<std::string, 11> numbered_targets, numbered_parms, numbered_strings;
  std::array<Value, 11> numbered_values = object_detail::filled<Value, 11>(0);
  static inline const VariableDeclaration numbered_declared_[] = {
      {type(), "e_prog_target", &Self::numbered_targets},
      {type(), "e_prog_parm", &Self::numbered_parms},
      {type(), "e_prog_value", &Self::numbered_values},
      {type(), "e_prog_string", &Self::numbered_strings},
  };

 protected:
  void write() override;
};
