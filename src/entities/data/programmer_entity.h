#pragma once

#include "entities/core/job_entity.h"

// Writes a value into a variable of others, then fires its target. The cooldown holds back only the firing.
class ProgrammerEntity : public JobEntity {
  OBJECT(ProgrammerEntity, "ent_programmer", JobEntity)
  SHARED_FIELDS(activation, one_shot, sorting, indices, timers)
  VARIABLE(std::string, e_prog_target, "")
  VARIABLE(std::string, e_prog_parm, "")    // a variable, a path to one, or "!Activate"
  VARIABLE(Value, e_prog_value, 0)
  VARIABLE(std::string, e_prog_string, "")  // instead of the value, unless it is ""

  ProgrammerEntity() { e_refresh = 30; }

  void step() override;

 protected:
  void entity_dojob() override;
};
