#pragma once

#include "entities/data/writing_entity.h"

// Writes a value into a variable of others, then fires its target. The cooldown holds back only the firing.
class ProgrammerEntity : public WritingEntity {
  OBJECT(ProgrammerEntity, "ent_programmer", WritingEntity)
  SHARED_FIELDS(activation, one_shot, sorting, indices, timers)
  VARIABLE(std::string, e_prog_target, "")
  VARIABLE(std::string, e_prog_parm, "")    // a variable, a path to one, or "!Activate"
  VARIABLE(Value, e_prog_value, 0)
  VARIABLE(std::string, e_prog_string, "")  // instead of the value, unless it is ""

 protected:
  void write() override { assign(e_prog_target, e_prog_parm, e_prog_value, e_prog_string); }
};
