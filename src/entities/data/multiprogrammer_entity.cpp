#include "entities/data/multiprogrammer_entity.h"

#include "core/globals_game.h"
#include "entities/data/assignment.h"

void MultiprogrammerEntity::entity_dojob() {
  assign(*this, {e_prog_target, e_prog_parm, e_prog_value, e_prog_string});
  for (std::size_t i = 0; i < numbered_targets.size(); ++i)
    assign(*this, {numbered_targets[i], numbered_parms[i], numbered_values[i], numbered_strings[i]});
  if (!cooling()) begin_firing();
}

void MultiprogrammerEntity::step() {
  if (global::game_freeze) return;
  do_job_while_on();
  count_down();
}
