#include "entities/data/programmer_entity.h"

#include "core/globals_game.h"
#include "entities/data/assignment.h"

void ProgrammerEntity::entity_dojob() {
  assign(*this, {e_prog_target, e_prog_parm, e_prog_value, e_prog_string});
  if (!cooling()) begin_firing();
}

void ProgrammerEntity::step() {
  if (global::game_freeze) return;
  do_job_while_on();
  count_down();
}
