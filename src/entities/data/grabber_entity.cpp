#include "entities/data/grabber_entity.h"

#include "entities/core/programming.h"

// It writes also when there was nothing to read: what it read last.
void GrabberEntity::entity_dojob() {
  if (!e_input_target.empty() && !e_input_parm.empty())
    entity_target_grab_second(*this, e_input_target, e_input_parm, e_array_grab_1st_dim, e_array_grab_2nd_dim);
  write_output(*this, e_temp_output);
}
