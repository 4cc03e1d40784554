#include "entities/data/multiprogrammer_entity.h"

void MultiprogrammerEntity::write() {
  assign(e_prog_target, e_prog_parm, e_prog_value, e_prog_string);
  for (std::size_t i = 0; i < numbered_targets.size(); ++i)
    assign(numbered_targets[i], numbered_parms[i], numbered_values[i], numbered_strings[i]);
}
