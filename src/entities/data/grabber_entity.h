#pragma once

#include "core/variable_notes.h"
#include "entities/core/job_entity.h"

// Copies a variable of one into a variable of others.
class GrabberEntity : public JobEntity {
  OBJECT(GrabberEntity, "ent_grabber", JobEntity)
  SHARED_FIELDS(sorting, second_sorting, output, indices, one_shot, reading)  // the second way finds whom it reads
  VARIABLE(std::string, e_input_target, "")
  VARIABLE(std::string, e_input_parm, "")
  VARIABLE(int, e_array_grab_1st_dim, -4)  // the element that is read
  VARIABLE(int, e_array_grab_2nd_dim, -4)
  SAVES_MAY_LACK("e_array_grab_1st_dim", "e_array_grab_2nd_dim")

 protected:
  void entity_dojob() override;
};
